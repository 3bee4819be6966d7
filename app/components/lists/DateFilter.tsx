/*
 * Shows the date in words on a filter button and opens the date picker on a press. Confirming
 * closes the picker and passes the date on through `onChange`; the caller keeps the date, here is
 * only whether the picker is open.
 */
import { type ComponentProps, useState } from 'react';
import { ModelPopupDatePicker } from '../pickers/ModelPopupDatePicker';
import { FilterPick } from './FilterPick';

interface DateFilterProps
  extends Omit<ComponentProps<typeof ModelPopupDatePicker>, 'visible' | 'onClose' | 'onOk'> {
  label: string;
  /** The date in words. */
  text: string;
  onChange: (date: string) => void;
}

/** The day, month or year that a page is limited to. */
export function DateFilter({ label, text, onChange, ...picker }: DateFilterProps) {
  const [choosing, setChoosing] = useState(false);
  return (
    <>
      <FilterPick label={label} value={text} onPress={() => setChoosing(true)} />
      <ModelPopupDatePicker
        {...picker}
        visible={choosing}
        onClose={() => setChoosing(false)}
        onOk={(date) => {
          setChoosing(false);
          onChange(date);
        }}
      />
    </>
  );
}
