import dayjs from 'dayjs';

/** A moment in epoch milliseconds, or a date as text. */
export type Moment = number | string;

/** The local day of a moment, as "YYYY-MM-DD". */
export const dayOf = (moment: Moment | null | undefined): string | undefined =>
  moment ? dayjs(moment).format('YYYY-MM-DD') : undefined;

/** A moment with its time: "YYYY-MM-DD HH:mm:ss". */
export const momentOf = (moment: Moment | null | undefined): string | undefined =>
  moment ? dayjs(moment).format('YYYY-MM-DD HH:mm:ss') : undefined;

/** "YYYY-MM-DD" */
export const today = () => dayjs().format('YYYY-MM-DD');

/** A day "YYYY-MM-DD" as the backend takes it: the moment at which it begins here. Empty without one. */
export const startOf = (day: string | undefined) => (day ? dayjs(day).toISOString() : '');
