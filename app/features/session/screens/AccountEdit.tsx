/*
 * Opens the account form on the record that getDetailInfo loads; a user whose role in the current
 * store isn't shopower gets a refusal text instead of the right to edit.
 */
import { EditorPage } from 'app/components/page/EditorPage';
import { currentStore } from 'app/features/home/currentStore';
import { user } from 'app/features/user/user';
import { dispatch, useModel } from 'app/state/model';
import { AccountForm } from '../account/AccountForm';

export default function AccountEdit() {
  const isOwner = useModel(currentStore, ({ role }) => role === 'shopower');
  return (
    <EditorPage
      title="账户信息"
      refusal={!isOwner && '只有店主可以修改账户信息'}
      load={() => dispatch(user.getDetailInfo())}
    >
      {(record) => <AccountForm record={record} />}
    </EditorPage>
  );
}
