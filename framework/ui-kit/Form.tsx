import {
  createContext,
  type ReactNode,
  useContext,
  useId,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import {
  type FocusEvent,
  type StyleProp,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { createForm, type Field, type FieldProps, type FormInstance } from './formState';
import { isAmount } from './typedNumber';

export type { FieldProps, FormErrors, FormInstance, Rule } from './formState';

/** The fields below don't care what the screen calls its values. */
// biome-ignore lint/suspicious/noExplicitAny: see above
type AnyForm = FormInstance<any>;

/** The form around; an overlay hands it on to its content. */
export const FormContext = createContext<{ form: AnyForm; round: number; scrollTo?: ScrollTo } | undefined>(
  undefined,
);

export type ScrollTo = (row: View) => void;

/** `useForm<{ name: string; code?: string }>()` names the values; a field that comes and goes has a "?". */
export function useForm<Values extends object = Record<string, string>>(): FormInstance<Values> {
  return useState(() => createForm<Values>())[0];
}

interface FormProps {
  form: AnyForm;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Brings a row into view, where the form scrolls. */
  scrollTo?: ScrollTo;
}

/** Binds the inputs inside to `form` by the name in their `fieldProps`. */
export function Form({ form, children, style, scrollTo }: FormProps) {
  const round = useSyncExternalStore(form.fields.subscribe, form.fields.round, form.fields.round);
  const context = useMemo(() => ({ form, round, scrollTo }), [form, round, scrollTo]);
  useLayoutEffect(form.fields.open, [form]);
  return (
    <FormContext value={context}>
      <View style={style}>{children}</View>
    </FormContext>
  );
}

/**
 * Gives the field its place in the form around. `row`, a ref for the view that holds it, is where the user is taken
 * when it fails, and `error` what is to be read there.
 */
function useField(form: AnyForm, name: string, field: Field) {
  const around = useContext(FormContext);
  const round = around?.round;
  const row = useRef<View>(null);
  field.show = () => row.current && around?.scrollTo?.(row.current);
  useLayoutEffect(() => form.fields.place(name, field), [form, name, round]);
  useLayoutEffect(() => () => form.fields.leave(name, field), [form, name]);
  const told = () => form.fields.told(name);
  return { row, error: useSyncExternalStore(form.fields.subscribe, told, told) };
}

/** What is wrong with a choice, if anything; as a function where that is known only when it is asked. */
export type Problem = string | false | undefined | (() => string | false | undefined);

const wordsOf = (problem: Problem) => (typeof problem === 'function' ? problem() : problem);

/**
 * Makes a row that holds a choice part of the form's check. `problem` says what is wrong with the choice now; without it
 * the row is none of the form's fields.
 */
export function useChoiceField(problem: Problem) {
  const around = useContext(FormContext);
  const [own] = useState(createForm);
  const name = useId();
  const latest = useRef(problem);
  latest.current = problem;
  const field = useRef<Field>({
    props: { name },
    problem: () => wordsOf(latest.current),
    focus: () => false,
  }).current;
  const { row, error } = useField((problem !== undefined && around?.form) || own, name, field);
  return { row, error: (error && wordsOf(problem)) || undefined };
}

/**
 * Makes a text input the field that `fieldProps` names; without them it keeps its text to itself.
 * `input` is what the caller gave for the input; spread `bound` over it. `onLeave` gets the text once the user is done
 * with it: when he leaves the field, or the form is checked.
 */
export function useTextField(
  fieldProps: FieldProps | undefined,
  input: TextInputProps & { type?: string },
  onLeave?: (text: string) => void,
) {
  const around = useContext(FormContext);
  const [own] = useState(createForm);
  const form: AnyForm = (fieldProps && around?.form) ?? own;
  const props = fieldProps ?? { name: '' };
  const { name, initialValue } = props;

  const ref = useRef<TextInput>(null);
  const field = useRef<Field>({
    props,
    isPassword: input.type === 'password',
    isAmount: isAmount(input.type),
    focus: () => {
      ref.current?.focus();
      return !!ref.current;
    },
  }).current;

  const { row, error } = useField(form, name, field);
  useLayoutEffect(form.fields.tell, [initialValue]);

  const typed = () => form.fields.typed(name);
  const text = useSyncExternalStore(form.fields.subscribe, typed, typed);
  const value = input.value ?? text ?? String(initialValue ?? '');
  const isBusy = useRef(false);
  const leave = () => {
    if (!isBusy.current) return;
    isBusy.current = false;
    onLeave?.(value);
  };
  useLayoutEffect(() => {
    Object.assign(field, { props, leave });
  });

  const bound = {
    ref,
    value,
    onChangeText: (value: string) => {
      isBusy.current = true;
      form.fields.type(name, value);
      input.onChangeText?.(value);
    },
    onFocus: (event: FocusEvent) => {
      isBusy.current = true;
      input.onFocus?.(event);
    },
    onBlur: leave,
    submitBehavior: input.onSubmitEditing ? ('blurAndSubmit' as const) : ('submit' as const),
    /** The return key goes on to the next field, and leaves the last one. */
    onSubmitEditing:
      input.onSubmitEditing ??
      (() => {
        if (!form.fields.next(name)) ref.current?.blur();
      }),
  };
  return { bound, row, error };
}
