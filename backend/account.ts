import { refused, Stop, type User } from './api';
import { needPermission } from './areas/companies';
import { companies } from './seed/people';
import type { State } from './state';

export type Company = (typeof companies)[number];

/** Who does something, and where it is kept. */
export interface Desk {
  state: Pick<State, 'purchase'>;
  user: User;
}

/** The account that the user acts for, when they have the right. `asked` is the account that the call names. */
export function accountOf({ user }: Pick<Desk, 'user'>, right: string, asked?: unknown): Company {
  needPermission(user, right);
  const company = companies.find(({ id }) => id === user.companyId) as Company;
  if (asked !== undefined && String(asked) !== String(company.id))
    throw new Stop(403, { message: '请先进入该经销商户头' });
  return company;
}

/** One of the account's own records. */
export function ownOf<Row extends { companyId: number }>(
  rows: readonly Row[],
  company: Company,
  isMeant: (row: Row) => boolean,
  missing: string,
): Row {
  const row = rows.find((one) => one.companyId === company.id && isMeant(one));
  if (!row) throw refused(missing);
  return row;
}

/** A query's member that may stand there several times, as numbers. */
export const idsIn = (value: unknown): number[] =>
  [value ?? []]
    .flat()
    .map(Number)
    .filter((id) => Number.isFinite(id));
