import type { Company } from '../account';
import { Stop, type User } from '../api';
import { sisters } from '../seed/organisation';

/** The accounts of the open one's dealer in which the user has the right. */
export const accountsWith = ({ accounts, companyId }: User, right: string): Company[] =>
  sisters(companyId ?? 0).filter(({ id }) =>
    accounts.some((account) => account.companyId === id && account.isOn && account.rights.includes(right)),
  );

export function accountWith(user: User, right: string, asked: unknown): Company {
  const account = accountsWith(user, right).find(({ id }) => String(id) === String(asked));
  if (!account) throw new Stop(403, { message: '您没有该操作的权限' });
  return account;
}
