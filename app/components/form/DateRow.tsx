import dayjs from 'dayjs';
import { type ComponentProps, useState } from 'react';
import { ModelPopupDatePicker } from '../pickers/ModelPopupDatePicker';
import { FloatingLabelInput } from './FloatingLabelInput';
import { RowText } from './RowText';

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
        customContent={<RowText isHint={!day}>{day ? dayjs(day).format(format) : hint}</RowText>}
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
