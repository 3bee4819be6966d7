/*
 * Shows the form for a new password, with a field for the old one on demand, and sends the change.
 * A submit goes through save to changeOnce, which sendOnce builds from send, a lookup whether a
 * sent password already holds, and an alert for a change that came too late. signOut is handed to
 * useSave, because the old login is of no use after the change.
 */
import { PackForm } from 'app/components/form/PackForm';
import { sendOnce } from 'app/components/form/sendOnce';
import { showFormError } from 'app/components/form/showFormError';
import { useLeaveGuard } from 'app/components/form/useLeaveGuard';
import { useSave } from 'app/components/form/useSave';
import { forgetPassword } from 'app/features/user/login';
import { signOut } from 'app/features/user/SignOutButton';
import { user } from 'app/features/user/user';
import { isUnanswered } from 'app/state/failure';
import { dispatch } from 'app/state/model';
import { type Rule, useForm } from 'framework/ui-kit/Form';
import { Modal } from 'framework/ui-kit/Modal';
import { useState } from 'react';
import { newPasswordRules } from './rules';

interface Passwords {
  origin_password?: string;
  new_password: string;
  check_password: string;
}

interface Change {
  phone: string;
  password: string;
  /** Of a user who is signed in. */
  old?: string;
}

/** Yields nothing to tell beside the success. */
async function send({ phone, password, old }: Change): Promise<string | undefined> {
  // Only undefined picks the change without an old password. submit leaves old out unless needOld
  // is set and otherwise passes it even if the field gave no value, so a signed-in user's change
  // can't end up in saveNewPassword.
  const sent =
    old === undefined ? user.saveNewPassword({ phone, password }) : user.modifyPassword({ old, password });
  // Success and an unanswered request both lead to forgetPassword, as the change may have taken
  // effect in either case. An answered refusal skips it. Every failure is thrown on, since
  // returning here would look like success.
  try {
    await dispatch(sent);
  } catch (failure) {
    // The old password may have gone by then.
    if (isUnanswered(failure)) await forgetPassword(phone);
    throw failure;
  }
  await forgetPassword(phone);
  return undefined;
}

/**
 * Settles only when the button is pressed, so whoever awaits it waits for the user.
 */
const tellWhichCounts = () =>
  new Promise<string>((resolve) => {
    Modal.alert('刚才已修改成功', '上次提交的新密码已经生效，之后的修改没有提交', [
      { text: '重新登录', onPress: () => resolve('') },
    ]);
  });

const changing = () =>
  sendOnce({
    send,
    find: async (sent) => (await dispatch(user.isPassword(sent))) || undefined,
    // The login is over by then: another change would take a new one.
    change: tellWhichCounts,
  });

/** The new password ends the login: the user signs in with it. */
export function PasswordStep({ phone, needOld }: { phone: string; needOld?: boolean }) {
  const form = useForm<Passwords>();
  // useState calls changing on the first render only, so all submits of this form share one
  // sender.
  const [changeOnce] = useState(changing);
  const { save, isSaving } = useSave(signOut);
  useLeaveGuard(() => !isSaving && form.isFilled());

  const submit = ({ origin_password: old = '', new_password: password }: Passwords) =>
    save(
      () => changeOnce({ phone, password, ...(needOld && { old }) }),
      (told = '修改成功') => told,
    );

  // Reads the other field at the moment of validation, so it compares with what new_password holds
  // then.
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
