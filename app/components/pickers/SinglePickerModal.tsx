import { type PickerOption, PickerView } from 'framework/ui-kit/PickerView';
import { shownOptions } from 'framework/ui-kit/pickerColumns';
import { useState } from 'react';
import { PickerSheet } from './PickerSheet';

interface SinglePickerModalProps<Option extends PickerOption> {
  title?: string;
  visible: boolean;
  onClose?: () => void;
  data?: readonly Option[] | null;
  /** An option or its value: what the wheel stands on until it is turned. */
  defaultValue?: unknown;
  /** Receives the option that the wheel shows, of an empty list an empty record. */
  onOk: (option: Option) => void;
}

const heldValue = (held: unknown) =>
  held && typeof held === 'object' && 'value' in held ? (held as PickerOption).value : held;

/** A sheet with one wheel. It remembers its last choice. */
export function SinglePickerModal<Option extends PickerOption>({
  title,
  visible,
  onClose,
  data,
  defaultValue,
  onOk,
}: SinglePickerModalProps<Option>) {
  const [turned, setTurned] = useState<string>();
  const columns = [data ?? []];
  const value = [turned ?? heldValue(defaultValue)];
  const confirm = () => onOk((shownOptions(columns, 1, value)[0] ?? {}) as Option);
  return (
    <PickerSheet visible={visible} title={title} onClose={onClose} onOk={confirm}>
      <PickerView columns={columns} value={value} onChange={([next]) => setTurned(next)} />
    </PickerSheet>
  );
}
