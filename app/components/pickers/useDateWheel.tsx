import dayjs, { type Dayjs } from 'dayjs';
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

/** Date wheels and the date they show. `restart` puts them back to where they began. */
export function useDateWheel({ defaultValue, dateMode = 'date', minDate, maxDate }: DateWheelProps) {
  const [now, setNow] = useState(dayjs);
  const [turned, setTurned] = useState<Dayjs>();
  const limits = { min: readDate(minDate), max: readDate(maxDate) };
  const date = clampDate(turned ?? readDate(defaultValue) ?? now.millisecond(0), limits);
  return {
    date: date.toDate(),
    wheel: (
      <PickerView
        columns={dateColumns(date, dateMode, limits)}
        value={dateValues(date)}
        onChange={(values) => setTurned(turnDate(date, values, limits))}
      />
    ),
    restart() {
      setNow(dayjs());
      setTurned(undefined);
    },
  };
}
