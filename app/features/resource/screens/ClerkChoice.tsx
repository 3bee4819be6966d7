import { useSave } from 'app/components/form/useSave';
import { FootBar } from 'app/components/page/DetailPage';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { PageContainer } from 'app/components/page/PageContainer';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { currentStoreId } from 'app/features/home/storeDetail';
import { ClerkChoices } from 'app/features/staff/parts/ClerkChoices';
import { staff } from 'app/features/staff/staff';
import type { StoreClerk } from 'app/features/staff/staffService';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import { Toast } from 'framework/ui-kit/Toast';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { AssignParams } from '../routes';

/** Chooses the clerk who is to look after records of the store's book. */
export default function ClerkChoice({ params }: { params: AssignParams }) {
  return (
    <EditorFrame title="选择分配人" refusal={!params.ids?.length && '请先选择要分配的资源'}>
      <Choice {...params} />
    </EditorFrame>
  );
}

function Choice(params: AssignParams) {
  const record = useRecord(async () => {
    const clerks = await dispatch(staff.getStaffList(currentStoreId()));
    return clerks.filter(({ status }) => status !== false);
  });
  return <RecordBody of={record}>{(clerks) => <Clerks clerks={clerks} {...params} />}</RecordBody>;
}

function Clerks({ clerks, ids, what, onSubmit }: AssignParams & { clerks: readonly StoreClerk[] }) {
  const [chosen, setChosen] = useState<StoreClerk>();
  const { save, isSaving } = useSave(() => router.pop());
  const submit = () => {
    if (!chosen) return Toast.info('请选择分配人');
    const { id: userId, name: userName } = chosen;
    save(() => onSubmit({ storeId: currentStoreId(), ids, userId, userName }), `${what}已分配给${userName}`);
  };
  if (!clerks.length)
    return (
      <PageContainer>
        <EmptyPage text="门店还没有店员" />
      </PageContainer>
    );
  return (
    <>
      <ScrollView>
        <ClerkChoices
          clerks={clerks}
          isChosen={({ id }) => id === chosen?.id}
          onPress={setChosen}
          role="radio"
        />
      </ScrollView>
      <FootBar>
        <Button onPress={submit} disabled={isSaving} style={{ flex: 1 }}>
          保存
        </Button>
      </FootBar>
      <LoadingMark visible={isSaving} text="分配中" />
    </>
  );
}
