import { DateRow } from 'app/components/form/DateRow';
import { clockAt, dayOf, type Moment } from 'framework/core/day';

interface DayRowProps {
  label: string;
  date: Moment | null | undefined;
  /** A house may be finished years from now. */
  mayLieAhead?: boolean;
  /** Receives "YYYY-MM-DD". */
  onChange: (day: string) => void;
}

const DAYS_AHEAD = 3650;

/** A form row with a day of somebody's life or house. */
export const DayRow = ({ date, mayLieAhead, ...row }: DayRowProps) => (
  <DateRow
    {...row}
    day={dayOf(date)}
    hint="请选择日期"
    minDate="1900-01-01"
    maxDate={clockAt()
      .add(mayLieAhead ? DAYS_AHEAD : 0, 'day')
      .format('YYYY-MM-DD')}
  />
);
