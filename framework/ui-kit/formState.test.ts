/*
 * Drives a form without any components: the tests place plain field objects, type and set texts
 * through the form, and read what a check answers. Each test creates its own form, so no text or
 * message passes from one to the next. Within a test the steps build on each other, and their
 * order matters.
 */
import { expect, test, vi } from 'vitest';
import { createForm, type FieldProps, type FormErrors, type FormInstance } from './formState';

/**
 * Returns the very object it placed, because `leave` ignores any other, and a test can swap its
 * `props` as a new render would.
 */
const shown = (form: FormInstance, props: FieldProps) => {
  const field = { props, focus: () => true };
  form.fields.place(props.name, field);
  return field;
};

/**
 * Relies on `validateFields` calling its handler before it returns; with a later answer `result`
 * would still be undefined here.
 */
function check(form: FormInstance) {
  let result: [FormErrors | undefined, Record<string, string>] | undefined;
  form.validateFields((...answer) => {
    result = answer;
  });
  return result!;
}

// "a1b2c3" has six characters where five are allowed, digits that the pattern refuses, and a 3 for
// the validator; only `min` passes. " abc " is cut to "abc" first, else its blanks would fail the
// pattern.
test.each([
  ['an empty optional field passes length and pattern', '', []],
  ['every failing rule is told, in order', 'a1b2c3', ['max', 'pattern', 'validator']],
  ['blanks around a text do not count', ' abc ', []],
  ['a rule is checked anew each time, also a global pattern', 'abc', []],
])('%s', (_case, value, messages) => {
  const form = createForm();
  shown(form, {
    name: 'x',
    initialValue: value,
    rules: [
      { min: 2, message: 'min' },
      { max: 5, message: 'max' },
      { pattern: /^[a-z]+$/g, message: 'pattern' },
      { validator: (text) => !text.includes('3'), message: 'validator' },
    ],
  });
  // Twice, since a pattern with the `g` flag remembers where `test()` stopped: a second `test()`
  // on "abc" would begin at 3 and fail.
  for (const _time of [1, 2]) {
    const [errors] = check(form);
    expect(errors?.x?.errors.map(({ message }) => message) ?? []).toEqual(messages);
  }
});

test('words of an older record stay in place of an amount until they are touched', () => {
  const form = createForm();
  const props = { name: 'budget', initialValue: '6~8', rules: [{ pattern: /^\d+$/, message: '请输入数字' }] };
  form.fields.place('budget', { props, isAmount: true, focus: () => true });
  expect(check(form)).toEqual([undefined, { budget: '6~8' }]);
  form.fields.type('budget', '6~');
  expect(check(form)[0]).toEqual({ budget: { errors: [{ message: '请输入数字' }] } });
});

test('a field that left takes no part, and one that comes back starts anew', () => {
  const form = createForm();
  const rules = [{ required: true, message: '请填写' }];
  shown(form, { name: 'name', initialValue: '李' });
  const code = shown(form, { name: 'code', rules });
  // The values come along even when the check fails, with the empty text among them.
  expect(check(form)).toEqual([{ code: { errors: [{ message: '请填写' }] } }, { name: '李', code: '' }]);

  form.fields.type('code', '1234');
  // Takes the typed "1234" away with the field, which is why the field placed below starts empty.
  form.fields.leave('code', code);
  expect(check(form)).toEqual([undefined, { name: '李' }]);

  shown(form, { name: 'code', rules });
  expect(form.getFieldValue('code')).toBe('');
});

test('an untouched field follows its initial value; a set one keeps what was set until the reset', () => {
  const form = createForm();
  // Set before the field is there: the text waits as "138" and wins over the initial value
  // "first".
  form.setFieldsValue({ phone: 138 });
  const onChange = vi.fn();
  const phone = shown(form, { name: 'phone', initialValue: 'first', onChange });
  expect(form.getFieldValue('phone')).toBe('138');

  phone.props = { name: 'phone', initialValue: 'second', onChange };
  // Null is kept as an empty text, which still hides "second"; only the reset removes the entry.
  form.setFieldsValue({ phone: null });
  expect(form.getFieldsValue()).toEqual({ phone: '' });
  form.resetFields();
  expect(form.getFieldValue('phone')).toBe('second');
  expect(onChange).not.toHaveBeenCalled();

  form.fields.type('phone', '139 ');
  expect(onChange).toHaveBeenCalledExactlyOnceWith('139 ');
  expect(form.getFieldValue('phone')).toBe('139');
});

test('a failed check marks all that is wrong until it changes, and leads to the first, text or choice', () => {
  const form = createForm();
  const shownAt: string[] = [];
  let day = '';
  const show = (name: string) => ({ focus: () => true, show: () => void shownAt.push(name) });
  form.fields.place('day', { props: { name: 'day' }, problem: () => !day && '请选择日期', ...show('day') });
  form.fields.place('name', {
    props: { name: 'name', rules: [{ required: true, message: '请填写' }] },
    ...show('name'),
  });
  // `day` holds a choice, so it can fail but has no place among the values.
  expect(check(form)).toMatchObject([{ day: {}, name: {} }, { name: '' }]);
  expect([shownAt, form.fields.told('day'), form.fields.told('name')]).toEqual([
    ['day'],
    '请选择日期',
    '请填写',
  ]);

  form.fields.type('name', '李');
  expect(form.fields.told('name')).toBeUndefined();
  day = '2026-12-25';
  expect(check(form)).toEqual([undefined, { name: '李' }]);
  expect(form.isFilled()).toBe(true);
  // A lone blank is trimmed to the empty initial value, so it counts as unchanged.
  form.fields.type('name', ' ');
  expect(form.isFilled()).toBe(false);
});
