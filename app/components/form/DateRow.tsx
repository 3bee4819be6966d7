import { clockAt } from 'framework/core/day';
import type { Problem } from 'framework/ui-kit/Form';
import { Toast } from 'framework/ui-kit/Toast';
import { type ComponentProps, useState } from 'react';
import { ModelPopupDatePicker } from '../pickers/ModelPopupDatePicker';
import { FloatingLabelInput } from './FloatingLabelInput';
import { RowText } from './RowText';

interface DateRowProps
  extends Pick<ComponentProps<typeof ModelPopupDatePicker>, 'title' | 'dateMode' | 'minDate' | 'maxDate'> {
  label: string;
  /** See `FloatingLabelInput`. */
  missing?: Problem;
  problem?: Problem;
  /** "YYYY-MM-DD" */
  day?: string;
  /** Stands in place of a day that is missing. */
  hint?: string;
  format?: string;
  onChange: (day: string) => void;
  /** Why a day can't be taken; the picker stays open then. */
  refuse?: (day: string) => string | undefined;
  /** Takes the press in place of the picker. */
  onPress?: () => void;
}

/** A form row with a day. */
export function DateRow({
  label,
  missing,
  problem,
  day,
  hint = '',
  format = 'YYYY-MM-DD',
  onChange,
  refuse,
  onPress,
  ...picker
}: DateRowProps) {
  const [picking, setPicking] = useState(false);
  const text = day && clockAt(day).format(format);
  return (
    <>
      <FloatingLabelInput
        holderText={label}
        missing={missing}
        problem={problem}
        textValue={text}
        customContent={<RowText isHint={!day}>{text || hint}</RowText>}
        customTrigger={onPress ?? (() => setPicking(true))}
        needArrow
      />
      <ModelPopupDatePicker
        {...picker}
        visible={picking}
        defaultValue={day}
        onClose={() => setPicking(false)}
        onOk={(date) => {
          const chosen = clockAt(date).format('YYYY-MM-DD');
          const refusal = refuse?.(chosen);
          if (refusal) return Toast.info(refusal);
          setPicking(false);
          onChange(chosen);
        }}
      />
    </>
  );
}
