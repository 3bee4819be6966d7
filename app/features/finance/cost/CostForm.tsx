/*
 * Holds the draft of a cost application and sends it. The account, type, files and photos live in
 * one draft state, while the remark belongs to the form and joins them only on submit. Files come
 * from the DealerCostSearch screen, which hands its choice back through a callback. Another
 * account or another type empties the files, because they were picked for the old pair. On submit
 * the form is validated first, then requestOf turns the draft into the request, and saving it is
 * tied to leaving the screen.
 */
import { Divider } from 'app/components/Divider';
import { CheckedPart } from 'app/components/form/CheckedPart';
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import { FormBody } from 'app/components/form/FormBody';
import { PickRow } from 'app/components/form/PickRow';
import { SubmitBar } from 'app/components/form/SubmitBar';
import { amongNew, sendOnce } from 'app/components/form/sendOnce';
import { showFormError } from 'app/components/form/showFormError';
import { starred } from 'app/components/form/starred';
import { TextCard } from 'app/components/form/TextCard';
import { useSave } from 'app/components/form/useSave';
import { yuan } from 'app/components/formatMoney';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { PhotoCard } from 'app/components/photos/PhotoCard';
import { SectionCard } from 'app/components/record/SectionCard';
import { required } from 'app/features/config/personRules';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { type CostDraft, filesProblem, requestOf, totalOf } from './application';
import { ChosenFileCard } from './ChosenFileCard';
import type { CostRequest } from './costService';
import { type AccountOption, costTypes, dealerCost, openAccountId } from './costs';

/**
 * Builds the sender for one form. To tell whether a request is already among the latest
 * applications, it compares total and remark; the list was already narrowed to the same account
 * and type by getLatest.
 */
const apply = () =>
  sendOnce({
    send: (request: CostRequest) => dispatch(dealerCost.create(request)),
    ...amongNew(
      (request: CostRequest) => dispatch(dealerCost.getLatest(request)),
      ({ total, remark }, sent) => total === sent.total && remark === sent.remark,
    ),
    // Names what was sent, file by file with signed amounts, as the user may have changed the form
    // since.
    stands: (_made, { items }) =>
      `已提交的申请是：${items.map(({ order, apply: amount }) => `${order} ${yuan(amount)}`).join('，')}`,
  });

/** An application for the balances of closed case files. */
export function CostForm({ accounts }: { accounts: readonly AccountOption[] }) {
  const form = useForm<{ remark: string }>();
  // Starts with the account that was entered, if it is among the options. Otherwise none is
  // chosen, and the user must pick one before adding files.
  const [draft, setDraft] = useState<CostDraft>(() => ({
    account: accounts.find(({ id }) => isSameId(id, openAccountId())),
    files: [],
    photos: [],
  }));
  // Merges into the latest draft and not the one of this render, so two changes made in a row to
  // different fields both survive.
  const hold = (change: Partial<CostDraft>) => setDraft((now) => ({ ...now, ...change }));
  // React calls apply once, on the first render, and keeps what it returns. Calling apply in the
  // body would make a new sender on each render and lose whatever the old one remembers of earlier
  // attempts.
  const [applyOnce] = useState(apply);
  const { save, isSaving } = useSave(() => router.pop());
  const { account, type, files, photos } = draft;

  const addFiles = () => {
    // The search needs both the type and the account, so a missing one ends here with a hint.
    if (!type) return Toast.info('请先选择申请类型');
    if (!account) return Toast.info('请选择对应的经销商');
    router.push('DealerCostSearch', {
      id: account.id,
      type,
      chosen: files,
      // The choice replaces the list and isn't added to it, which is why the present files are
      // passed along as chosen.
      callBack: (chosen) => hold({ files: chosen }),
    });
  };

  const submit = () =>
    form.validateFields((errors, { remark }) => {
      // The rules of the fields decide here, those of the amounts in the file cards included.
      // Nothing is sent while one of them fails.
      if (errors) return showFormError(errors);
      void save(
        () => applyOnce(requestOf(draft, remark)),
        (told = '申请成功') => told,
      );
    });

  return (
    <>
      <FormBody form={form} isSaving={isSaving} held={draft}>
        <SectionCard label="申请信息">
          <PickRow
            label="经销商"
            missing={!account && '请选择对应的经销商'}
            title="请选择对应的经销商"
            hint="选择对应的经销商"
            options={accounts}
            value={account && String(account.id)}
            onChange={(next) =>
              hold({ account: next, ...(!isSameId(next.id, account?.id) && { files: [] }) })
            }
          />
          <Divider />
          <ChoiceRow
            label="申请类型"
            missing={!type && '请选择核销类型'}
            options={costTypes}
            value={type}
            onChange={(next) => next !== type && hold({ type: next, files: [] })}
          />
        </SectionCard>
        <View style={styles.files}>
          <CheckedPart problem={filesProblem(draft)}>
            <SectionCard
              style={styles.title}
              label={starred('费用兑现明细（单位：元）', true)}
              operations={[{ text: '添加', icon: 'antplus', onPress: addFiles }]}
            />
          </CheckedPart>
          {files.map((file) => {
            // Files are told apart by their order number, which is also the key of the card.
            // Editing replaces the one match and removal drops it, so the number must be unique
            // within a draft.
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
        <TextCard
          label="申请原因"
          fieldProps={{ name: 'remark', rules: [required('申请理由不能为空')] }}
          placeholder="请简单描述下申请原因(最多250个字)"
          maxLength={250}
          showCount
        />
        <PhotoCard
          label="附件"
          ossPath="dealer-cost_"
          type="full"
          images={photos}
          onChangeFile={(next) => hold({ photos: next })}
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
  title: { marginBottom: 0 },
  files: { gap: theme.margin, marginBottom: theme.margin },
});
