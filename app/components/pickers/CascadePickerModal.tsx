import type { Option } from 'framework/ui-kit/option';
import { PickerView } from 'framework/ui-kit/PickerView';
import { shownOptions } from 'framework/ui-kit/pickerColumns';
import { PickerSheet } from './PickerSheet';
import { useWheelChoice } from './useWheelChoice';

interface CascadeChoice {
  value: Option['value'];
  label: string;
  /** The chosen option of the second wheel comes first; before any choice all options follow it. */
  children: readonly Option[];
}

interface CascadePickerModalProps {
  title?: string;
  visible: boolean;
  onClose?: () => void;
  data?: readonly Option[] | null;
  /** The options are on their way. */
  loading?: boolean;
  /** The values of both wheels until others are confirmed. */
  defaultValue?: readonly unknown[];
  /** Receives the options that the wheels show, of an empty list an empty record. */
  onOk: (choice: CascadeChoice) => void;
}

/** A sheet with two wheels, the second of which follows the first. It remembers its last choice. */
export function CascadePickerModal({
  title,
  visible,
  onClose,
  data,
  loading,
  defaultValue = [],
  onOk,
}: CascadePickerModalProps) {
  const choice = useWheelChoice<readonly unknown[]>(visible, defaultValue);
  const columns = data ?? [];
  const values = choice.value;

  const confirm = () => {
    choice.confirm();
    const [first, second] = shownOptions(columns, 2, values);
    if (!first) return onOk({} as CascadeChoice);
    const untouched = values[0] === undefined || values[0] === '';
    const children = untouched ? (first.children ?? []) : second ? [second] : [];
    onOk({ value: first.value, label: first.label, children });
  };

  return (
    <PickerSheet visible={visible} title={title} onClose={onClose} onOk={confirm} loading={loading}>
      <PickerView columns={columns} cols={2} value={values} onChange={choice.turn} />
    </PickerSheet>
  );
}
