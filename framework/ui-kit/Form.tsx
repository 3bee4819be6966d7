import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { type StyleProp, type TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { createForm, type Field, type FieldProps, type FormInstance } from './formState';

export type { FieldProps, FormErrors, FormInstance, Rule } from './formState';

/** The fields below don't care what the screen calls its values. */
// biome-ignore lint/suspicious/noExplicitAny: see above
type AnyForm = FormInstance<any>;

/** The form around; an overlay hands it on to its content. */
export const FormContext = createContext<{ form: AnyForm; round: number } | undefined>(undefined);

/** `useForm<{ name: string; code?: string }>()` names the values; a field that comes and goes has a "?". */
export function useForm<Values extends object = Record<string, string>>(): FormInstance<Values> {
  return useState(() => createForm<Values>())[0];
}

interface FormProps {
  form: AnyForm;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Binds the inputs inside to `form` by the name in their `fieldProps`. */
export function Form({ form, children, style }: FormProps) {
  const round = useSyncExternalStore(form.fields.subscribe, form.fields.round, form.fields.round);
  const context = useMemo(() => ({ form, round }), [form, round]);
  useLayoutEffect(form.fields.open, [form]);
  return (
    <FormContext value={context}>
      <View style={style}>{children}</View>
    </FormContext>
  );
}

/**
 * Makes a text input the field that `fieldProps` names; without them it keeps its text to itself.
 * `input` is what the caller gave for the input; spread the result over it.
 */
export function useTextField(fieldProps: FieldProps | undefined, input: TextInputProps & { type?: string }) {
  const around = useContext(FormContext);
  const [own] = useState(createForm);
  const form: AnyForm = (fieldProps && around?.form) ?? own;
  const round = around?.round;
  const props = fieldProps ?? { name: '' };
  const { name, initialValue } = props;

  const ref = useRef<TextInput>(null);
  const field = useRef<Field>({
    props,
    isPassword: input.type === 'password',
    focus: () => {
      ref.current?.focus();
      return !!ref.current;
    },
  }).current;

  useLayoutEffect(() => {
    field.props = props;
  });
  useLayoutEffect(() => form.fields.place(name, field), [form, name, round]);
  useLayoutEffect(() => () => form.fields.leave(name, field), [form, name]);
  useLayoutEffect(form.fields.tell, [initialValue]);

  const typed = () => form.fields.typed(name);
  const text = useSyncExternalStore(form.fields.subscribe, typed, typed);
  return {
    ref,
    value: input.value ?? text ?? String(initialValue ?? ''),
    onChangeText: (value: string) => {
      form.fields.type(name, value);
      input.onChangeText?.(value);
    },
    submitBehavior: input.onSubmitEditing ? ('blurAndSubmit' as const) : ('submit' as const),
    /** The return key goes on to the next field, and leaves the last one. */
    onSubmitEditing:
      input.onSubmitEditing ??
      (() => {
        if (!form.fields.next(name)) ref.current?.blur();
      }),
  };
}
