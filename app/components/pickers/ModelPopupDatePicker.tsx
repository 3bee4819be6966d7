/*
 * Puts the wheels of `useDateWheel` in a sheet and passes their current date to `onOk`.
 */
import { useState } from 'react';
import { PickerSheet } from './PickerSheet';
import { type DateWheelProps, useDateWheel } from './useDateWheel';

interface DatePickerProps extends DateWheelProps {
  visible: boolean;
  onClose?: () => void;
  onOk: (date: string) => void;
  title?: string;
}

/** A sheet with date wheels, which start anew whenever it opens. Its owner hides it. */
export function ModelPopupDatePicker({
  visible,
  title = '时间选择',
  onClose,
  onOk,
  ...wheels
}: DatePickerProps) {
  const { date, wheel, restart } = useDateWheel(wheels);
  const [wasVisible, setWasVisible] = useState(visible);
  // Compared during render, so the wheels restart on opening without waiting for an effect.
  // Storing the new value first ends the repeat; closing leaves the wheels alone.
  if (wasVisible !== visible) {
    setWasVisible(visible);
    if (visible) restart();
  }
  return (
    <PickerSheet visible={visible} title={title} onClose={onClose} onOk={() => onOk(date)}>
      {wheel}
    </PickerSheet>
  );
}
