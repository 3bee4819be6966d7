import { Divider } from 'app/components/Divider';
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import { createOnce } from 'app/components/form/createOnce';
import { FormBody } from 'app/components/form/FormBody';
import { PickRow } from 'app/components/form/PickRow';
import { SubmitBar } from 'app/components/form/SubmitBar';
import { TextArea } from 'app/components/form/TextArea';
import { useSave } from 'app/components/form/useSave';
import { yuan } from 'app/components/formatMoney';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { PhotoCard } from 'app/components/photos/PhotoCard';
import { SectionCard } from 'app/components/record/SectionCard';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { type CostDraft, refusalOf, requestOf, totalOf } from './application';
import { ChosenFileCard } from './ChosenFileCard';
import type { CostRequest } from './costService';
import { type AccountOption, costTypes, dealerCost, openAccountId } from './costs';

const sendOnce = () =>
  createOnce(
    (sent: CostRequest & { id?: number }) => dispatch(dealerCost.find(sent)),
    async ({ id, ...request }) => (id ? '刚才的申请已经提交' : dispatch(dealerCost.create(request))),
  );

/** An application for the balances of closed case files. */
export function CostForm({ accounts }: { accounts: readonly AccountOption[] }) {
  const form = useForm<{ remark: string }>();
  const [draft, setDraft] = useState<CostDraft>(() => ({
    account: accounts.find(({ id }) => id === openAccountId()),
    files: [],
    photos: [],
  }));
  const hold = (change: Partial<CostDraft>) => setDraft((now) => ({ ...now, ...change }));
  const [send] = useState(sendOnce);
  const { save, isSaving } = useSave(() => router.pop());
  const { account, type, files, photos } = draft;

  const addFiles = () => {
    if (!type) return Toast.info('请先选择申请类型');
    if (!account) return Toast.info('请选择对应的经销商');
    router.push('DealerCostSearch', {
      id: account.id,
      type,
      chosen: files,
      callBack: (chosen) => hold({ files: chosen }),
    });
  };

  const submit = () => {
    const remark = form.getFieldValue('remark') ?? '';
    const refusal = refusalOf(draft, remark);
    if (refusal) return Toast.info(refusal);
    void save(
      () => send(requestOf(draft, remark)),
      (told) => told,
    );
  };

  return (
    <>
      <FormBody form={form} isSaving={isSaving}>
        <SectionCard label="申请信息">
          <PickRow
            label="经销商"
            title="请选择对应的经销商"
            hint="选择对应的经销商"
            options={accounts}
            value={account && String(account.id)}
            onChange={(next) => hold({ account: next, ...(next.id !== account?.id && { files: [] }) })}
          />
          <Divider />
          <ChoiceRow
            label="申请类型"
            options={costTypes}
            value={type}
            onChange={(next) => hold({ type: next, files: [] })}
          />
        </SectionCard>
        <SectionCard
          label="费用兑现明细（单位：元）"
          operations={[{ text: '添加', icon: 'antplus', onPress: addFiles }]}
        />
        {files.length > 0 && (
          <View style={styles.files}>
            {files.map((file) => {
              const isOther = ({ order }: typeof file) => order !== file.order;
              return (
                <ChosenFileCard
                  key={file.order}
                  file={file}
                  onAmount={(amount) =>
                    hold({ files: files.map((one) => (isOther(one) ? one : { ...one, amount })) })
                  }
                  onRemove={() => hold({ files: files.filter(isOther) })}
                />
              );
            })}
          </View>
        )}
        <SectionCard label="申请原因">
          <TextArea
            fieldProps={{ name: 'remark' }}
            placeholder="请简单描述下申请原因(最多250个字)"
            maxLength={250}
            showCount
          />
        </SectionCard>
        <PhotoCard
          label="附件"
          ossPath="dealer-cost_"
          type="full"
          photos={photos}
          onChange={(next) => hold({ photos: next })}
        />
      </FormBody>
      <SubmitBar
        label="申请总费用："
        amount={yuan(totalOf(files))}
        title="确 定"
        disabled={isSaving}
        onPress={submit}
      />
      <LoadingMark visible={isSaving} text="提交中" />
    </>
  );
}

const styles = createStyles({
  files: { gap: theme.margin, marginBottom: theme.margin },
});
