/*
 * Builds a form from an array in which each entry either describes an input or brings its own
 * drawn component. Inputs are registered with the form under their row's name. The button and the
 * keyboard's submit key on the last input run the same `submit`, which validates all fields and
 * then either hands the values to `onSubmit` or reports one failure.
 */
import { Button } from 'framework/ui-kit/Button';
import { Form, type FormErrors, type FormInstance, type Rule, useForm } from 'framework/ui-kit/Form';
import type { TextFieldProps } from 'framework/ui-kit/InputItem';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Divider } from '../Divider';
import { FloatingLabelInput } from './FloatingLabelInput';

interface InputRow<Name> extends Pick<TextFieldProps, 'editable' | 'maxLength' | 'autoComplete'> {
  /**
   * Serves as the field's name in the form, as the React key and to find the row of an error, so
   * it must be unique in the list.
   */
  name: Name;
  type?: TextFieldProps['type'];
  /** The label. */
  text: string;
  /**
   * Used as the field's initial value; what is typed afterwards lives in the form.
   */
  value?: string | number | null;
  rules?: Rule[];
  onchange?: (value: string) => void;
  onInputFocus?: () => void;
  onInputBlur?: (value: string) => void;
  /** Stands after the input. */
  operateEle?: () => ReactNode;
  /** What the user reads when this is the first field that fails. */
  errorTip?: string;
  /** Tells the user in its place. */
  errorCallback?: (errors: FormErrors) => void;
}

/** A row that is drawn already. */
interface ReadyRow {
  name: string;
  type: 'component';
  component: ReactNode;
}

interface PackFormProps<Values extends object> {
  packInputArray: readonly (InputRow<keyof Values & string> | ReadyRow)[];
  /** Gets the values once all fields pass. */
  onSubmit: (values: Values) => void;
  submitText?: string;
  isSubmitting?: boolean;
  /** For rules that look at other fields. */
  form?: FormInstance<Values>;
  inputWrapStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Looks for the key and not its value, so an input row must not carry `component`, even as
 * undefined.
 */
const isReady = (row: object): row is ReadyRow => 'component' in row;

/** A whole form from a list of its rows, with the button that sends it. */
export function PackForm<Values extends object>({
  packInputArray: rows,
  onSubmit,
  submitText = '确定',
  isSubmitting,
  form: given,
  inputWrapStyle,
  style,
}: PackFormProps<Values>) {
  // Hooks must run on every render, so a form is made even when the caller gives one, which then
  // takes its place.
  const own = useForm<Values>();
  const form = given ?? own;

  const submit = () =>
    form.validateFields((errors, values) => {
      if (!errors) return onSubmit(values);
      // Only the first key is reported: with errors for `phone` and `code`, in that order, the
      // user reads the tip of `phone`. A field inside a ready row has no tip of its own and gets
      // the general text.
      const [first] = Object.keys(errors);
      const failed = rows.find((row): row is InputRow<keyof Values & string> => row.name === first);
      if (failed?.errorCallback) failed.errorCallback(errors);
      else Toast.info(failed?.errorTip ?? '请输入正确格式');
    });

  // The submit key works only on the row at the very end of the array. If a ready row stands
  // there, no input sends the form from the keyboard.
  return (
    <View style={[styles.form, style]}>
      <Form form={form} style={styles.card}>
        {rows.map((row, place) => (
          <View key={row.name}>
            {place > 0 && <Divider />}
            {isReady(row) ? (
              row.component
            ) : (
              <FloatingLabelInput
                holderText={row.text}
                type={row.type}
                editable={row.editable}
                maxLength={row.maxLength}
                autoComplete={row.autoComplete}
                fieldProps={{
                  name: row.name,
                  initialValue: row.value,
                  rules: row.rules,
                  onChange: row.onchange,
                }}
                onFocus={row.onInputFocus}
                onInputBlur={row.onInputBlur}
                onSubmitEditing={place === rows.length - 1 ? submit : undefined}
                extra={row.operateEle?.()}
                inputWrapStyle={inputWrapStyle}
              />
            )}
          </View>
        ))}
      </Form>
      <Button loading={isSubmitting} onPress={submit}>
        {submitText}
      </Button>
    </View>
  );
}

/**
 * `overflow` cuts the rows off at the card's rounded corners.
 */
const styles = createStyles({
  form: { gap: 24, backgroundColor: theme.fill_grey },
  card: { borderRadius: theme.radius, overflow: 'hidden', backgroundColor: theme.white },
});
