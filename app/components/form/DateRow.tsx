import dayjs from 'dayjs';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';
import { ModelPopupDatePicker } from '../pickers/ModelPopupDatePicker';
import { FloatingLabelInput } from './FloatingLabelInput';

interface DateRowProps
  extends Pick<ComponentProps<typeof ModelPopupDatePicker>, 'dateMode' | 'minDate' | 'maxDate'> {
  label: string;
  /** "YYYY-MM-DD" */
  day?: string;
  /** Stands in place of a day that is missing. */
  hint?: string;
  format?: string;
  onChange: (day: string) => void;
  /** Takes the press in place of the picker. */
  onPress?: () => void;
}

/** A form row with a day. */
export function DateRow({
  label,
  day,
  hint = '',
  format = 'YYYY-MM-DD',
  onChange,
  onPress,
  ...picker
}: DateRowProps) {
  const [picking, setPicking] = useState(false);
  return (
    <>
      <FloatingLabelInput
        holderText={label}
        customContent={
          <Text style={[styles.day, !day && styles.hint]}>{day ? dayjs(day).format(format) : hint}</Text>
        }
        customTrigger={onPress ?? (() => setPicking(true))}
        needArrow
      />
      <ModelPopupDatePicker
        {...picker}
        visible={picking}
        defaultValue={day}
        onClose={() => setPicking(false)}
        onOk={(date) => {
          setPicking(false);
          onChange(dayjs(date).format('YYYY-MM-DD'));
        }}
      />
    </>
  );
}

const styles = createStyles({
  day: { fontSize: 16, lineHeight: 20, color: theme.color_text_base },
  hint: { color: theme.input_color_placeholder },
});
