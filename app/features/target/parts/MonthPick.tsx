import { FilterPick } from 'app/components/lists/FilterPick';
import { ModelPopupDatePicker } from 'app/components/pickers/ModelPopupDatePicker';
import dayjs from 'dayjs';
import { useState } from 'react';
import { thisMonth } from '../targets';

interface MonthPickProps {
  /** "YYYY-MM" */
  month: string;
  onChange: (month: string) => void;
}

/** The month that a page is about. None to come can be picked. */
export function MonthPick({ month, onChange }: MonthPickProps) {
  const [picking, setPicking] = useState(false);
  return (
    <>
      <FilterPick label="月份" value={month} onPress={() => setPicking(true)} />
      <ModelPopupDatePicker
        visible={picking}
        dateMode="month"
        defaultValue={month}
        maxDate={thisMonth()}
        onClose={() => setPicking(false)}
        onOk={(date) => {
          setPicking(false);
          onChange(dayjs(date).format('YYYY-MM'));
        }}
      />
    </>
  );
}
