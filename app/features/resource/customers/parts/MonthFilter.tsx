import { DateFilter } from 'app/components/lists/DateFilter';
import { useToday } from 'app/components/page/useToday';
import { clockAt } from 'framework/core/day';

interface MonthFilterProps {
  /** A day of the month. */
  value?: string;
  onChange: (month: { first: string; last: string }) => void;
}

/** The month in which the rows of a list were made. */
export const MonthFilter = ({ value, onChange }: MonthFilterProps) => (
  <DateFilter
    label="当前月份"
    text={value ? clockAt(value).format('YYYY年MM月') : '请选择月份'}
    title="请选择月份"
    dateMode="month"
    defaultValue={value}
    minDate="1900-01"
    maxDate={useToday().slice(0, 7)}
    onChange={(date) => {
      const month = clockAt(date);
      onChange({
        first: month.startOf('month').format('YYYY-MM-DD'),
        last: month.endOf('month').format('YYYY-MM-DD'),
      });
    }}
  />
);
