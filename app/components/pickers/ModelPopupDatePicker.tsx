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
import { PickerSheet } from './PickerSheet';

interface DatePickerProps {
  visible: boolean;
  onClose?: () => void;
  onOk: (date: Date) => void;
  /** What the picker offers whenever it opens; now without one. */
  defaultValue?: DateInput;
  dateMode?: DateMode;
  minDate?: DateInput;
  maxDate?: DateInput;
  title?: string;
}

/** A sheet with date wheels. Its owner hides it. */
export function ModelPopupDatePicker({ visible, title = '时间选择', onClose, ...rest }: DatePickerProps) {
  const [opening, setOpening] = useState({ visible, now: dayjs() });
  const [turned, setTurned] = useState<Dayjs>();
  if (opening.visible !== visible) {
    setOpening({ visible, now: dayjs() });
    if (visible) setTurned(undefined);
  }

  const { defaultValue, dateMode = 'date', minDate, maxDate, onOk } = rest;
  const limits = { min: readDate(minDate), max: readDate(maxDate) };
  const date = clampDate(turned ?? readDate(defaultValue) ?? opening.now.millisecond(0), limits);

  return (
    <PickerSheet visible={visible} title={title} onClose={onClose} onOk={() => onOk(date.toDate())}>
      <PickerView
        columns={dateColumns(date, dateMode, limits)}
        value={dateValues(date)}
        onChange={(values) => setTurned(turnDate(date, values, limits))}
      />
    </PickerSheet>
  );
}
