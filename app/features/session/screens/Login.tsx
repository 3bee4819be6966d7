/*
 * Signs a user in with phone number, password and, when useSignIn holds one, a captcha. On opening
 * it looks for an update and fills in what was remembered from an earlier login. A press on the
 * button checks consent first, then the form's rules, and then hands the values to signIn together
 * with the wish to be remembered. The form holds the typed texts, while the two ticks are state of
 * the component and reach the checks from there.
 */
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { showFormError } from 'app/components/form/showFormError';
import { getRemembered } from 'app/features/user/login';
import { Logo } from 'app/images/Logo';
import { useDoubleBackToExit } from 'app/router/back';
import { router } from 'app/router/router';
import { Button } from 'framework/ui-kit/Button';
import { Checkbox } from 'framework/ui-kit/Checkbox';
import { Form, useForm } from 'framework/ui-kit/Form';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, Text, View } from 'react-native';
import { Banner } from '../login/Banner';
import { passwordRules, phoneRules } from '../login/rules';
import { type LoginValues, useSignIn } from '../login/useSignIn';
import { lookForUpdate } from '../login/VersionPrompt';

export default function Login() {
  const form = useForm<LoginValues>();
  // Both ticks start off and may be switched on later by what getRemembered returns.
  const [remember, setRemember] = useState(false);
  const [consent, setConsent] = useState(false);
  // The form belongs to this component, so the hook gets a callback with which it can empty the
  // captcha answer. The password and the phone number stay as typed when it does so.
  const { busy, captcha, renewCaptcha, signIn } = useSignIn(() =>
    form.setFieldsValue({ captcha_answer: '' }),
  );
  // Holds the password that was filled in for the user, or an empty string when there is none to
  // guard. It is a ref because a change to it needn't draw anything.
  const remembered = useRef('');
  useDoubleBackToExit();

  // Runs once for each time the screen is mounted, apart from the form, so the user can type
  // meanwhile.
  useEffect(() => {
    lookForUpdate();
  }, []);
  useEffect(() => {
    // The answer comes later than the first drawing, so the user may have begun to type. Account
    // and password are taken out by name, and the rest carries the two ticks.
    getRemembered().then(({ account, password, ...kept }) => {
      // What the user has typed by then stays.
      if (account && !form.getFieldValue('username')) {
        // Number and password are filled in as a pair or not at all. If a number is typed already,
        // the stored password is left out too, since it belongs to the stored account.
        form.setFieldsValue({ username: account, password });
        remembered.current = password ?? '';
      }
      // The ticks are restored even when no account was stored or the user was quicker.
      setRemember(kept.remember);
      setConsent(kept.consent);
    });
  }, [form]);

  /** One user's password isn't sent with the number of another. */
  const forgetPassword = () => {
    // Runs at every change of the phone number. Suppose "abc123" was filled in: the first changed
    // digit empties the password field. If the user has replaced it with another password by then,
    // the two texts differ and the typed one stays.
    if (remembered.current && form.getFieldValue('password') === remembered.current)
      form.setFieldsValue({ password: '' });
    // Cleared after the first change, so later digits don't wipe a password that the user types,
    // even if it equals the remembered one.
    remembered.current = '';
  };

  const submit = () => {
    // Consent comes before validation, so without it no field error is shown and nothing is sent.
    if (!consent) return Toast.info('请先同意服务协议和隐私政策，再登录');
    // Either the errors are shown or the sign-in starts, never both. The captcha answer takes part
    // in this while its field is on the screen.
    form.validateFields((errors, values) => (errors ? showFormError(errors) : signIn(values, remember)));
  };

  // While a captcha is shown, the password field's submit key does nothing, because the answer is
  // still to be typed; the captcha field then submits instead. A tap on the picture asks for
  // another one.
  return (
    <ScrollView style={styles.page} bounces={false}>
      <Banner />
      <View style={styles.content}>
        <View style={styles.brand}>
          <Logo size={40} />
          <Text style={styles.name} accessibilityRole="header">
            掌上柯洛
          </Text>
        </View>
        <Form form={form} style={styles.form}>
          <FloatingLabelInput
            holderText="登录手机号"
            type="number"
            maxLength={11}
            autoComplete="username"
            fieldProps={{
              name: 'username',
              rules: phoneRules('手机号码不能为空'),
              onChange: forgetPassword,
            }}
            inputWrapStyle={styles.field}
          />
          <FloatingLabelInput
            holderText="密码"
            type="password"
            maxLength={16}
            autoComplete="current-password"
            fieldProps={{ name: 'password', rules: passwordRules('请输入密码') }}
            onSubmitEditing={captcha ? undefined : submit}
            inputWrapStyle={styles.field}
          />
          {captcha && (
            <View style={[styles.field, styles.captcha]}>
              <View style={styles.answer}>
                <FloatingLabelInput
                  holderText="验证码"
                  autoComplete="off"
                  fieldProps={{ name: 'captcha_answer', rules: captchaRules }}
                  onSubmitEditing={submit}
                />
              </View>
              <Pressable accessibilityRole="button" accessibilityLabel="换一张验证码" onPress={renewCaptcha}>
                <Image source={{ uri: captcha.captcha_image }} style={styles.picture} />
              </Pressable>
            </View>
          )}
        </Form>
        <View style={styles.between}>
          <Checkbox checked={remember} onChange={setRemember}>
            记住密码
          </Checkbox>
          <Link onPress={() => router.push('ForgetPassword')}>忘记密码</Link>
        </View>
        <Button loading={busy} onPress={submit}>
          登录
        </Button>
        <View style={styles.consent}>
          <Checkbox checked={consent} onChange={setConsent}>
            <Text style={styles.small}>同意并已阅读</Text>
          </Checkbox>
          <Link onPress={() => router.push('UserAgreement')}>《用户协议》</Link>
          <View style={styles.together}>
            <Text style={styles.small}>和</Text>
            <Link onPress={() => router.push('PrivacyAgreement')}>《隐私政策》</Link>
          </View>
        </View>
      </View>
    </ScrollView>
  );
}

/**
 * A text link for the small print. The text is a plain string because it goes straight into a
 * Text.
 */
function Link({ onPress, children }: { onPress: () => void; children: string }) {
  return (
    <Pressable accessibilityRole="link" onPress={onPress} style={styles.link}>
      <Text style={[styles.small, styles.linkText]}>{children}</Text>
    </Pressable>
  );
}

/**
 * Kept outside the component, so each drawing passes the same array.
 */
const captchaRules = [{ required: true, message: '请输入验证码' }];

/**
 * The consent row may wrap on narrow screens; "together" keeps the word 和 on the same line as the
 * link after it. Links are at least theme.touch high, though their text is just 20.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.white },
  content: { padding: 24 },
  brand: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 24 },
  name: { fontSize: 24, lineHeight: 32, fontWeight: '600', color: theme.dark },
  form: { gap: 12 },
  field: {
    borderWidth: 1,
    borderColor: theme.border_color_base,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  captcha: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 8 },
  answer: { flex: 1 },
  picture: { width: 110, height: 40, borderRadius: theme.radius },
  between: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginTop: 8,
    marginBottom: 16,
  },
  consent: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 12,
  },
  together: { flexDirection: 'row', alignItems: 'center' },
  small: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  link: { minHeight: theme.touch, justifyContent: 'center' },
  linkText: { color: theme.brown },
});
