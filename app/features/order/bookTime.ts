import { clockAt, dayOf, epochOf } from 'framework/core/day';
import type { OrderTerms } from './orderTypes';

/** The parts of a day on which goods are installed. */
export const bookTimeSlots = [
  { value: '01', label: '12点前', time: '09:00' },
  { value: '02', label: '12-18点', time: '12:00' },
  { value: '03', label: '18-21点', time: '18:00' },
] as const;

const slotOf = (code: string | null | undefined) => bookTimeSlots.find((slot) => slot.value === code);

export const isBookTimeSlot = (code: string | null | undefined) => !!slotOf(code);

/** The wish as it is sent: the day at the slot's start. Without a day or a slot there is none. */
export function bookTimeOf(day: string | undefined, code: string | null | undefined) {
  const slot = slotOf(code);
  return day && slot
    ? { crmBookTime: epochOf(clockAt(`${day} ${slot.time}`)), crmBookTimeScope: slot.value }
    : { crmBookTime: null, crmBookTimeScope: null };
}

/** "2024-05-01 12点前"; empty without a wish. */
export function bookTimeText({ crmBookTime, crmBookTimeScope }: Partial<OrderTerms>): string {
  const slot = slotOf(crmBookTimeScope);
  return crmBookTime && slot ? `${dayOf(crmBookTime)} ${slot.label}` : '';
}
