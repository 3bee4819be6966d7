import { FilterPick } from 'app/components/lists/FilterPick';
import { ModelPopupDatePicker } from 'app/components/pickers/ModelPopupDatePicker';
import dayjs from 'dayjs';
import { useState } from 'react';

interface MonthFilterProps {
  /** A day of the month. */
  value?: string;
  onChange: (month: { first: string; last: string }) => void;
}

/** The month in which the rows of a list were made. */
export function MonthFilter({ value, onChange }: MonthFilterProps) {
  const [choosing, setChoosing] = useState(false);
  return (
    <>
      <FilterPick
        label="当前月份"
        value={value ? dayjs(value).format('YYYY年MM月') : '请选择月份'}
        onPress={() => setChoosing(true)}
      />
      <ModelPopupDatePicker
        title="请选择月份"
        visible={choosing}
        dateMode="month"
        defaultValue={value}
        minDate="1900-01"
        maxDate={dayjs().format('YYYY-MM')}
        onClose={() => setChoosing(false)}
        onOk={(date) => {
          setChoosing(false);
          const month = dayjs(date);
          onChange({
            first: month.startOf('month').format('YYYY-MM-DD'),
            last: month.endOf('month').format('YYYY-MM-DD'),
          });
        }}
      />
    </>
  );
}
