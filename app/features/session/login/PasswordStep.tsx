import { Divider } from 'app/components/Divider';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { forgetPassword } from 'app/features/user/login';
import { signOut } from 'app/features/user/SignOutButton';
import { user } from 'app/features/user/user';
import { dispatch } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import { Form, type Rule, useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Fragment } from 'react';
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

  const submit = () =>
    form.validateFields((errors, { origin_password: old = '', new_password: password }) => {
      if (errors) return showFormError(errors);
      const change = needOld
        ? user.modifyPassword({ old, password })
        : user.saveNewPassword({ phone, password });
      return save(async () => {
        await dispatch(change);
        await forgetPassword(phone);
      }, '修改成功');
    });

  const same: Rule = {
    validator: (value) => value === form.getFieldValue('new_password'),
    message: '两次密码输入不一致',
  };
  const fields = [
    ...(needOld
      ? [{ name: 'origin_password', label: '原始密码', rules: newPasswordRules('请输入原始密码') }]
      : []),
    { name: 'new_password', label: '新密码', rules: newPasswordRules('请输入密码') },
    { name: 'check_password', label: '确认密码', rules: [...newPasswordRules('请再次确认密码'), same] },
  ];

  return (
    <>
      <Form form={form} style={styles.card}>
        {fields.map(({ name, label, rules }, index) => (
          <Fragment key={name}>
            {index > 0 && <Divider />}
            <FloatingLabelInput
              holderText={label}
              type="password"
              maxLength={16}
              autoComplete={name === 'origin_password' ? 'current-password' : 'new-password'}
              fieldProps={{ name, rules }}
              onSubmitEditing={index === fields.length - 1 ? submit : undefined}
            />
          </Fragment>
        ))}
      </Form>
      <Button loading={isSaving} onPress={submit}>
        保存
      </Button>
    </>
  );
}

const styles = createStyles({
  card: { backgroundColor: theme.white, borderRadius: theme.radius },
});
