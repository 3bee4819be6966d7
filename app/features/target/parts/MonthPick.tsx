import { DateFilter } from 'app/components/lists/DateFilter';
import { useToday } from 'app/components/page/useToday';

interface MonthPickProps {
  /** "YYYY-MM" */
  month: string;
  onChange: (month: string) => void;
}

/** The month that a page is about. None to come can be picked. */
export const MonthPick = ({ month, onChange }: MonthPickProps) => (
  <DateFilter
    label="月份"
    text={month}
    dateMode="month"
    defaultValue={month}
    maxDate={useToday().slice(0, 7)}
    onChange={onChange}
  />
);
