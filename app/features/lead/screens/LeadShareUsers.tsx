import { useSave } from 'app/components/form/useSave';
import { FootBar } from 'app/components/page/DetailPage';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { PageContainer } from 'app/components/page/PageContainer';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { ClerkChoices } from 'app/features/staff/parts/ClerkChoices';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { currentUserId, leads } from '../leads';
import type { LeadMember } from '../leadTypes';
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
      <ScrollView>
        <ClerkChoices
          clerks={others}
          isChosen={({ id }) => marked.includes(id)}
          onPress={({ id }) => toggle(id)}
          role="checkbox"
        />
      </ScrollView>
      <FootBar>
        <Button
          onPress={submit}
          disabled={isSaving || !others.some(({ id }) => marked.includes(id))}
          style={{ flex: 1 }}
        >
          保存
        </Button>
      </FootBar>
      <LoadingMark visible={isSaving} text="正在提交..." />
    </>
  );
}
