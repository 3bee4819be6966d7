import { Divider } from 'app/components/Divider';
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import { DateRow } from 'app/components/form/DateRow';
import { useToday } from 'app/components/page/useToday';
import { clockAt } from 'framework/core/day';
import type { Problem } from 'framework/ui-kit/Form';
import { bookTimeSlots } from '../bookTime';

export interface BookTimeWish {
  /** "YYYY-MM-DD" */
  bookDay?: string;
  /** A slot's code; anything else is none. */
  bookSlot: string;
}

interface BookTimeFieldsProps extends BookTimeWish {
  /** What is wrong with the day and the part of it. */
  problems?: { bookDay: Problem; bookSlot: Problem };
  onChange: (change: Partial<BookTimeWish>) => void;
  /** Takes every press in place of a change. */
  onPress?: () => void;
}

/** The day and the part of it on which the customer wants the goods installed: from tomorrow to the year's end. */
export function BookTimeFields({ bookDay, bookSlot, problems, onChange, onPress }: BookTimeFieldsProps) {
  const tomorrow = clockAt(useToday()).add(1, 'day');
  return (
    <>
      <DateRow
        label="期望安装日期"
        hint="请选择期望安装日期"
        problem={problems?.bookDay}
        day={bookDay}
        minDate={tomorrow.format('YYYY-MM-DD')}
        maxDate={tomorrow.endOf('year').format('YYYY-MM-DD')}
        onChange={(day) => onChange({ bookDay: day })}
        onPress={onPress}
      />
      <Divider />
      <ChoiceRow
        label="期望安装时间"
        options={bookTimeSlots}
        value={bookSlot}
        problem={problems?.bookSlot}
        onChange={onPress ?? ((slot) => onChange({ bookSlot: slot }))}
      />
    </>
  );
}
