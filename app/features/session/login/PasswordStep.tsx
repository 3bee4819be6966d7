import { PackForm } from 'app/components/form/PackForm';
import { showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { forgetPassword } from 'app/features/user/login';
import { signOut } from 'app/features/user/SignOutButton';
import { user } from 'app/features/user/user';
import { dispatch } from 'app/state/model';
import { type Rule, useForm } from 'framework/ui-kit/Form';
import { newPasswordRules } from './rules';

interface Passwords {
  origin_password?: string;
  new_password: string;
  check_password: string;
}

/** The new password ends the login: the user signs in with it. */
export function PasswordStep({ phone, needOld }: { phone: string; needOld?: boolean }) {
  const form = useForm<Passwords>();
  const { save, isSaving } = useSave(signOut);

  const submit = ({ origin_password: old = '', new_password: password }: Passwords) => {
    const change = needOld
      ? user.modifyPassword({ old, password })
      : user.saveNewPassword({ phone, password });
    return save(async () => {
      await dispatch(change);
      await forgetPassword(phone);
    }, '修改成功');
  };

  const same: Rule = {
    validator: (value) => value === form.getFieldValue('new_password'),
    message: '两次密码输入不一致',
  };
  const field = (name: keyof Passwords, text: string, rules: Rule[]) => ({
    name,
    text,
    rules,
    type: 'password' as const,
    maxLength: 16,
    autoComplete: name === 'origin_password' ? ('current-password' as const) : ('new-password' as const),
    errorCallback: showFormError,
  });

  return (
    <PackForm
      form={form}
      packInputArray={[
        ...(needOld ? [field('origin_password', '原始密码', newPasswordRules('请输入原始密码'))] : []),
        field('new_password', '新密码', newPasswordRules('请输入密码')),
        field('check_password', '确认密码', [...newPasswordRules('请再次确认密码'), same]),
      ]}
      onSubmit={submit}
      submitText="保存"
      isSubmitting={isSaving}
    />
  );
}
