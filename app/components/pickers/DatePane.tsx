import { PickerPane } from './PickerPane';
import { type DateWheelProps, useDateWheel } from './useDateWheel';

interface DatePaneProps extends DateWheelProps {
  title?: string;
  onClose?: () => void;
  onOk: (date: string) => void;
}

/** Date wheels for a sheet or a drawer that is open already: they take the place of its content. */
export function DatePane({ title = '时间选择', onClose, onOk, ...wheels }: DatePaneProps) {
  const { date, wheel } = useDateWheel(wheels);
  return (
    <PickerPane title={title} onClose={onClose} onOk={() => onOk(date)}>
      {wheel}
    </PickerPane>
  );
}
