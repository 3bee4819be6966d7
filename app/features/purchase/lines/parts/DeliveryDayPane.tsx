import { DatePane } from 'app/components/pickers/DatePane';
import { today } from 'framework/core/day';
import { Toast } from 'framework/ui-kit/Toast';
import { weekendText } from '../workday';

interface DeliveryDayPaneProps {
  /** "YYYY-MM-DD" */
  day?: string;
  onClose: () => void;
  onOk: (day: string) => void;
}

/** The wheels for the day on which goods are wanted, in place of a sheet's content. */
export const DeliveryDayPane = ({ day, onClose, onOk }: DeliveryDayPaneProps) => (
  <DatePane
    title="选择发货时间"
    defaultValue={day}
    minDate={today()}
    onClose={onClose}
    onOk={(chosen) => {
      const problem = weekendText(chosen);
      if (problem) Toast.info(problem);
      else onOk(chosen);
    }}
  />
);
