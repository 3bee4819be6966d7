/*
 * Proves that the user holds a phone number by a code sent to it. The number and the code are form
 * fields; send reads the number alone, while next validates both before the check. After a
 * successful check the number goes to onProved, and the parent decides what follows. A countdown
 * keeps the send button locked for a while after each code.
 */
import { Divider } from 'app/components/Divider';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { showFormError } from 'app/components/form/showFormError';
import { useOneRun } from 'app/components/useOneRun';
import { user } from 'app/features/user/user';
import { useLoading } from 'app/state/loading';
import { dispatch } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import { Form, useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { phoneRules } from './rules';

const WAIT_SECONDS = 60;

interface CodeStepProps {
  /**
   * Only the field's initial value; what counts later is the number in the form.
   */
  account: string;
  /** The account's number can't be changed. */
  fixed?: boolean;
  /**
   * Gets the very number that was checked with the code, even if the field has changed meanwhile.
   */
  onProved: (phone: string) => void;
}

export function CodeStep({ account, fixed, onProved }: CodeStepProps) {
  const form = useForm<{ phone_number: string; sms_verification_code: string }>();
  // Zero means that no wait is running, and the button shows its text instead of a number.
  const [seconds, setSeconds] = useState(0);
  // Locks the button while the request runs, before the countdown has begun.
  const sending = useLoading('user/sendCode');
  // A code counts once, and Enter presses on where the button is locked.
  const { run: check, busy: checking } = useOneRun(async (phone: string, code: string) => {
    // A refused code ends the run here, so onProved isn't called.
    await dispatch(user.checkSmsCode({ phone, code }));
    onProved(phone);
  });

  useEffect(() => {
    // Each tick sets a new value, which runs the effect again: 60, 59 and so on down to 0, where
    // the chain stops. The cleanup clears the pending timer when the component goes.
    if (!seconds) return;
    const timer = setTimeout(() => setSeconds(seconds - 1), 1000);
    return () => clearTimeout(timer);
  }, [seconds]);

  async function send() {
    const phone = form.getFieldValue('phone_number') ?? '';
    // Checked by hand, because validating the whole form would complain about a code that can't
    // have been entered yet. Ten digits are refused, eleven pass.
    if (!/^\d{11}$/.test(phone)) return Toast.info('手机号格式不正确');
    await dispatch(user.sendCode(phone));
    Toast.info('验证码已发送');
    // Set only after the sending has succeeded, so a failed attempt can be repeated at once.
    setSeconds(WAIT_SECONDS);
  }

  // Serves both the button and Enter in the code field, so either way passes the same rules.
  const next = () =>
    form.validateFields((errors, { phone_number: phone, sms_verification_code: code }) =>
      errors ? showFormError(errors) : check(phone, code),
    );

  return (
    <>
      <Form form={form} style={styles.card}>
        <FloatingLabelInput
          holderText="登录手机号"
          type="number"
          maxLength={11}
          editable={!fixed}
          fieldProps={{ name: 'phone_number', initialValue: account, rules: phoneRules('请输入手机号码') }}
        />
        <Divider />
        <View style={styles.row}>
          <View style={styles.code}>
            <FloatingLabelInput
              holderText="短信验证码"
              type="number"
              autoComplete="one-time-code"
              fieldProps={{ name: 'sms_verification_code', rules: codeRules }}
              onSubmitEditing={next}
            />
          </View>
          <Button type="ghost" size="small" disabled={sending || seconds > 0} onPress={send}>
            {seconds ? `${seconds} s` : '获取验证码'}
          </Button>
        </View>
      </Form>
      <Button loading={checking} onPress={next}>
        下一步
      </Button>
    </>
  );
}

/**
 * Can stand below the component because it is read at render time, when the module has already
 * been evaluated.
 */
const codeRules = [{ required: true, message: '请输入短信验证码' }];

const styles = createStyles({
  card: { backgroundColor: theme.white, borderRadius: theme.radius },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 12 },
  code: { flex: 1 },
});
