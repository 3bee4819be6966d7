/*
 * Answers questions about dealer accounts and sub-dealers straight from the seed tables; none of
 * these routes changes anything. Two scopes decide what a user sees: accounts follow from all the
 * companies the user may enter, sub-dealers from the one company that is open now. The paged lists
 * share a common row, to which each adds its own fields, and the detail route searches both
 * scopes.
 */
import type { DealerAccount, SubDealer } from 'app/features/network/dealerService';
import { type Api, data, refused, type User } from '../api';
import { holds, isOneOf, isWithin, uncountedPage } from '../rows';
import { categoryNames, channelName, dealerFile } from '../seed/dealerFiles';
import { type Dealer, dealerAccounts, dealerClasses, subDealers } from '../seed/dealers';
import { needPermission } from './companies';
import { companiesOf } from './users';

/** Those that let the user in, and what was closed under them. */
const accountsOf = (user: User) => {
  // An account with a negative status is listed when its parent is one of the user's companies,
  // even if the user can't enter the account itself. A missing parent counts as 0.
  const open = companiesOf(user).map(({ id }) => id);
  return dealerAccounts.filter(
    ({ id, dealerId = 0, status }) => open.includes(id) || (status < 0 && open.includes(dealerId)),
  );
};
const subDealersOf = ({ companyId }: User) => subDealers.filter(({ dealerId }) => dealerId === companyId);
/**
 * Accounts are searched before sub-dealers. An unknown or missing id gives an empty name, so
 * callers can pass a `dealerId` that may be absent.
 */
export const dealerNamed = (id?: number) =>
  [...dealerAccounts, ...subDealers].find((dealer) => dealer.id === id)?.companyName ?? '';

const dealerRow = (dealer: Dealer) => ({
  id: dealer.id,
  companyName: dealer.companyName,
  outId: dealer.outId,
  categoryNames: categoryNames(dealer.id),
  expectDate: dealer.since,
  status: dealer.status,
});
const subDealerRow = (dealer: Dealer): SubDealer => ({
  ...dealerRow(dealer),
  mgtChannelName: channelName(dealer),
  parentDealerName: dealerNamed(dealer.dealerId),
});
/**
 * A top account has no parent, and the row says so with null instead of leaving the field out.
 */
const accountRow = (account: Dealer): DealerAccount => ({
  ...dealerRow(account),
  pcompanyId: account.dealerId ?? null,
  legalRepresentative: account.owner,
  legalRepresentativeContact: account.phone,
});

export function addDealers(api: Api) {
  api.get('/api/admin/dealer/clsTree', () => data(dealerClasses));
  // A short list of ids and names. It checks no right of its own, stays within the open company
  // and leaves out sub-dealers whose status isn't above 0.
  api.get('/api/dealer_admin/dealer/sub/list', ({ user, query }) =>
    data(
      subDealers
        .filter(({ dealerId, status }) => dealerId === user.companyId && status > 0)
        .filter(({ companyName }) => companyName.includes(query.nameFuzzy ?? ''))
        .map(({ id, companyName }) => ({ id, companyName })),
    ),
  );
  api.get('/api/velmor/usercenter/current_company_list', ({ user }) =>
    data(companiesOf(user).map(({ id, companyName }) => ({ id, companyName }))),
  );

  api.get('/api/dealer_admin/dealer/sub/paging', ({ user, query }) => {
    needPermission(user, 'channel-dealers-list');
    // A channel filter may name the dealer's own channel or the class above it. If class 1 has the
    // children 11 and 12, a dealer in 12 is compared under both 12 and 1.
    const isMeant = (dealer: Dealer) =>
      holds(dealer.companyName, query.nameFuzzy) &&
      isOneOf(
        query.mtgChannel,
        dealer.mtgChannel,
        dealerClasses.find(({ children }) => children.some(({ id }) => id === dealer.mtgChannel))?.id,
      ) &&
      isWithin(dealer.since, query.createStartAt, query.createEndAt);
    return data(uncountedPage(subDealersOf(user).filter(isMeant), query, subDealerRow));
  });

  api.get('/api/dealer_admin/account/paging', ({ user, query }) => {
    needPermission(user, 'account-manage');
    return data(uncountedPage(accountsOf(user), query, accountRow));
  });

  api.get('/api/dealer_admin/dealer/detail', ({ user, query }) => {
    const has = ({ id }: Dealer) => String(id) === query.id;
    // The dealer has to be looked up first, because the right depends on where it is found:
    // `account-manage` for an account, `channel-dealers-list` for anything else. An id found
    // nowhere therefore also needs the second right before it is refused as unknown.
    const account = accountsOf(user).find(has);
    needPermission(user, account ? 'account-manage' : 'channel-dealers-list');
    const dealer = account ?? subDealersOf(user).find(has);
    if (!dealer) throw refused('没有找到该经销商');
    return data(dealerFile(dealer, dealerNamed(dealer.dealerId)));
  });
}
