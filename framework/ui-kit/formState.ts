import { isWords } from './typedNumber';

/** One check and what the user reads when it fails. Length and pattern let an empty text pass. */
export interface Rule {
  required?: boolean;
  min?: number;
  max?: number;
  pattern?: RegExp;
  validator?: (value: string) => boolean;
  message: string;
}

export interface FieldProps {
  name: string;
  /** Shown until the user types or the form sets a value; a later initial value shows too. */
  initialValue?: string | number | null;
  rules?: Rule[];
  /** Told what the user typed, not what the form set. */
  onChange?: (value: string) => void;
}

/** A field on the screen: how it is bound now, and how to get there. */
export interface Field {
  props: FieldProps;
  /** Its text counts as it was typed; others lose the blanks around them. */
  isPassword?: boolean;
  /** Older records have words there, which may stay until they are touched. */
  isAmount?: boolean;
  /** Holds a choice and no text: what is wrong with it now. */
  problem?: () => string | false | undefined;
  /** Takes the keyboard there; false for a field without any. */
  focus: () => boolean;
  /** Brings it into view. */
  show?: () => void;
  /** Does what waits for the user to leave it. */
  leave?: () => void;
}

export type FormErrors = Record<string, { errors: { message: string }[] }>;

type Settable<Values> = { [Name in keyof Values]?: string | number | null };

const asText = (value?: string | number | null) => (value == null ? '' : String(value));

function passes({ required, min, max, pattern, validator }: Rule, value: string) {
  if (required && !value) return false;
  if (validator && !validator(value)) return false;
  if (!value) return true;
  return (
    value.length >= (min ?? 0) &&
    value.length <= (max ?? Infinity) &&
    (!pattern || value.search(pattern) >= 0)
  );
}

/**
 * The texts of one form. Only fields that are on the screen have a value and are checked;
 * `Values` names them, and marks with "?" those that come and go.
 */
export function createForm<Values extends object = Record<string, string>>() {
  /** In the order of the screen. */
  const fields = new Map<string, Field>();
  /** What was typed or set; a field without an entry holds its initial value. */
  const texts = new Map<string, string>();
  const listeners = new Set<() => void>();
  /** What the last check said of the fields that have not changed since. */
  const told = new Map<string, string>();
  let opened = false;
  let round = 0;

  const tell = () => {
    for (const listener of listeners) listener();
  };

  const textOf = (name: string) => {
    const field = fields.get(name);
    const text = texts.get(name) ?? asText(field?.props.initialValue);
    return field && (field.isPassword ? text : text.trim());
  };

  const texted = () => [...fields.keys()].filter((name) => !fields.get(name)?.problem);
  const values = () => Object.fromEntries(texted().map((name) => [name, textOf(name)])) as Values;

  const messagesOf = ({ props, problem, isAmount }: Field) => {
    if (problem) return [problem() || ''].filter(Boolean);
    const text = textOf(props.name) ?? '';
    if (isAmount && !texts.has(props.name) && isWords(text)) return [];
    return (props.rules ?? []).filter((rule) => !passes(rule, text)).map(({ message }) => message);
  };

  return {
    getFieldValue: <Name extends keyof Values & string>(name: Name) =>
      textOf(name) as Values[Name] | undefined,
    getFieldsValue: values,

    /** Also for a field that is about to appear. */
    setFieldsValue(changes: Settable<Values>) {
      for (const [name, value] of Object.entries(changes)) {
        texts.set(name, asText(value as string | number | null));
        told.delete(name);
      }
      tell();
    },

    /** Every field back to its initial value. */
    resetFields() {
      texts.clear();
      told.clear();
      tell();
    },

    /** Whether a text was changed and not changed back. */
    isFilled: () =>
      texted().some((name) => textOf(name) !== asText(fields.get(name)?.props.initialValue).trim()),

    /**
     * `errors` is missing when every field passes, else it names the failing ones from top to bottom. Each of them
     * says what is wrong until it changes, and the user is taken to the first.
     * On a phone a tap on a button leaves no field: what waits for that is done now.
     */
    validateFields(handler: (errors: FormErrors | undefined, values: Values) => void) {
      for (const field of fields.values()) field.leave?.();
      const errors: FormErrors = {};
      told.clear();
      for (const [name, field] of fields) {
        const messages = messagesOf(field);
        if (!messages.length) continue;
        errors[name] = { errors: messages.map((message) => ({ message })) };
        told.set(name, messages.at(-1) ?? '');
      }
      tell();
      const [first] = told.keys();
      if (first !== undefined) {
        fields.get(first)?.focus();
        fields.get(first)?.show?.();
      }
      handler(first === undefined ? undefined : errors, values());
    },

    /** What the fields themselves use. */
    fields: {
      subscribe(listener: () => void) {
        listeners.add(listener);
        return () => void listeners.delete(listener);
      },
      tell,
      typed: (name: string) => texts.get(name),
      told: (name: string) => told.get(name),
      type(name: string, value: string) {
        texts.set(name, value);
        told.delete(name);
        tell();
        fields.get(name)?.props.onChange?.(value);
      },
      /**
       * Fields take their place one after the other, from top to bottom. One that appears later
       * starts a new round, in which all take their places again.
       */
      place(name: string, field: Field) {
        const late = opened && !fields.has(name);
        fields.delete(name);
        fields.set(name, field);
        if (!late) return;
        round++;
        tell();
      },
      round: () => round,
      open() {
        opened = true;
      },
      leave(name: string, field: Field) {
        if (fields.get(name) !== field) return;
        fields.delete(name);
        texts.delete(name);
        told.delete(name);
        tell();
      },
      /** Goes on to the next text field; false after the last one. */
      next(name: string) {
        const names = [...fields.keys()];
        return names.slice(names.indexOf(name) + 1).some((other) => fields.get(other)?.focus());
      },
    },
  };
}

export type FormInstance<Values extends object = Record<string, string>> = ReturnType<
  typeof createForm<Values>
>;
