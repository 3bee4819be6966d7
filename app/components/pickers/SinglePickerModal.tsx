import type { Option } from 'framework/ui-kit/option';
import { PickerView } from 'framework/ui-kit/PickerView';
import { shownOptions } from 'framework/ui-kit/pickerColumns';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { WHEEL_HEIGHT } from 'framework/ui-kit/Wheel';
import { Text, View } from 'react-native';
import { PickerSheet } from './PickerSheet';
import { useWheelChoice } from './useWheelChoice';

interface SinglePickerModalProps<Chosen extends Option> {
  title?: string;
  visible: boolean;
  onClose?: () => void;
  data?: readonly Chosen[] | null;
  /** The options are on their way. */
  loading?: boolean;
  /** An option or its value: what the wheel stands on until another is confirmed. */
  defaultValue?: unknown;
  /** Receives the option that the wheel shows, of an empty list an empty record. */
  onOk: (option: Chosen) => void;
}

const heldValue = (held: unknown) =>
  held && typeof held === 'object' && 'value' in held ? (held as Option).value : held;

/** A sheet with one wheel. It remembers its last choice. */
export function SinglePickerModal<Chosen extends Option>({
  title,
  visible,
  onClose,
  data,
  loading,
  defaultValue,
  onOk,
}: SinglePickerModalProps<Chosen>) {
  const choice = useWheelChoice(visible, heldValue(defaultValue));
  const columns = [data ?? []];
  const value = [choice.value];
  const confirm = () => {
    choice.confirm();
    onOk((shownOptions(columns, 1, value)[0] ?? {}) as Chosen);
  };
  return (
    <PickerSheet visible={visible} title={title} onClose={onClose} onOk={confirm} loading={loading}>
      {data?.length ? (
        <PickerView columns={columns} value={value} onChange={([next]) => choice.turn(next)} />
      ) : (
        <View style={styles.empty}>
          <Text style={styles.text}>暂无可选内容</Text>
        </View>
      )}
    </PickerSheet>
  );
}

const styles = createStyles({
  empty: { height: WHEEL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
});
