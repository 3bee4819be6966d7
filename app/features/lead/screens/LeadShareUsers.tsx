import { useSave } from 'app/components/form/useSave';
import { FootBar } from 'app/components/page/DetailPage';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { PageContainer } from 'app/components/page/PageContainer';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import dayjs from 'dayjs';
import { Button } from 'framework/ui-kit/Button';
import { CheckedButton } from 'framework/ui-kit/CheckedButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { currentUserId, leads } from '../leads';
import type { LeadMember } from '../leadTypes';
import { Initial } from '../parts/Initial';
import type { ShareParams } from '../routes';

/** Chooses the clerks with whom leads are shared. */
export default function LeadShareUsers({ params }: { params: ShareParams }) {
  const hasLeads = !!params.oppoId || !!params.oppoIds?.length;
  return (
    <EditorFrame title="选择共享人" refusal={!hasLeads && '请先选择商机'}>
      <Choice {...params} />
    </EditorFrame>
  );
}

function Choice(params: ShareParams) {
  const record = useRecord(() => dispatch(leads.getClerks()));
  return <RecordBody of={record}>{(clerks) => <Clerks clerks={clerks} {...params} />}</RecordBody>;
}

interface ClerksProps extends ShareParams {
  clerks: readonly LeadMember[];
}

function Clerks({ clerks, oppoId, oppoIds = [], shareUserList = [], onSaveCallBack }: ClerksProps) {
  const [marked, setMarked] = useState(() => shareUserList.map(({ id }) => id));
  const { save, isSaving } = useSave(() => router.pop());
  const others = clerks.filter(({ id }) => id !== currentUserId());
  const toggle = (id: number) =>
    setMarked((now) => (now.includes(id) ? now.filter((other) => other !== id) : [...now, id]));

  const submit = () => {
    // Whoever has the lead and can't be chosen here keeps it.
    const hidden = shareUserList.filter(({ id }) => !others.some((clerk) => clerk.id === id));
    const members = [...others.filter(({ id }) => marked.includes(id)), ...hidden].map((member) => ({
      ...member,
      share: true,
    }));
    const send = async () => {
      await dispatch(
        oppoId ? leads.shareOne({ leadId: oppoId, members }) : leads.share({ leadIds: oppoIds, members }),
      );
      onSaveCallBack?.();
    };
    save(send, '共享成功');
  };

  if (!others.length)
    return (
      <PageContainer>
        <EmptyPage text="没有可以共享的店员" />
      </PageContainer>
    );
  return (
    <>
      <ScrollView contentContainerStyle={styles.body}>
        {others.map(({ id, name, mobile, joinDate }) => (
          <Pressable
            key={id}
            accessibilityRole="checkbox"
            accessibilityLabel={name}
            aria-checked={marked.includes(id)}
            onPress={() => toggle(id)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <CheckedButton checked={marked.includes(id)} />
            <Initial name={name} />
            <View style={styles.texts}>
              <Text style={styles.name}>{name}</Text>
              <View style={styles.facts}>
                <Text style={styles.small}>{mobile}</Text>
                {!!joinDate && (
                  <Text style={styles.small}>{`入职时间: ${dayjs(joinDate).format('YYYY.MM.DD')}`}</Text>
                )}
              </View>
            </View>
          </Pressable>
        ))}
      </ScrollView>
      <FootBar>
        <Button
          onPress={submit}
          disabled={isSaving || !others.some(({ id }) => marked.includes(id))}
          style={styles.save}
        >
          保存
        </Button>
      </FootBar>
      <LoadingMark visible={isSaving} text="正在提交..." />
    </>
  );
}

const styles = createStyles({
  body: { gap: 1, paddingTop: 4, paddingHorizontal: theme.padding, paddingBottom: theme.padding },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: theme.padding,
    backgroundColor: theme.white,
  },
  pressed: { backgroundColor: theme.fill_field },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: theme.color_text_primary },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  small: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  save: { flex: 1 },
});
