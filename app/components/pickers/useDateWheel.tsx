import { type Clock, clockAt } from 'framework/core/day';
import { PickerView } from 'framework/ui-kit/PickerView';
import { useState } from 'react';
import {
  clampDate,
  type DateInput,
  type DateMode,
  dateColumns,
  dateValues,
  readDate,
  turnDate,
} from './dateColumns';

export interface DateWheelProps {
  /** Where the wheels stand until they are turned; now without one. */
  defaultValue?: DateInput;
  dateMode?: DateMode;
  minDate?: DateInput;
  maxDate?: DateInput;
}

const formats: Record<DateMode, string> = {
  year: 'YYYY',
  month: 'YYYY-MM',
  date: 'YYYY-MM-DD',
  datetime: 'YYYY-MM-DD HH:mm',
};

/** Date wheels and the date they show, as "2024-05-01" or as much of it as they turn. `restart` puts them back to where they began. */
export function useDateWheel({ defaultValue, dateMode = 'date', minDate, maxDate }: DateWheelProps) {
  const [now, setNow] = useState(() => clockAt());
  const [turned, setTurned] = useState<Clock>();
  const limits = { min: readDate(minDate), max: readDate(maxDate) };
  const date = clampDate(turned ?? readDate(defaultValue) ?? now.millisecond(0), limits);
  return {
    date: date.format(formats[dateMode]),
    wheel: (
      <PickerView
        columns={dateColumns(date, dateMode, limits)}
        value={dateValues(date)}
        onChange={(values) => setTurned(turnDate(date, values, limits))}
      />
    ),
    restart() {
      setNow(clockAt());
      setTurned(undefined);
    },
  };
}
