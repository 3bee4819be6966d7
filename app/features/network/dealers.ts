/*
 * Sets up two paged dealer lists, six rows to a page, and a model whose getDetail effect loads one
 * dealer's file through getDealerFile. The service functions do the requests; the lists here add
 * only keys, search and filters.
 */
import { defineList } from 'app/components/lists/defineList';
import { withEffects } from 'app/state/model';
import { getClsTree } from './dealerOptions';
import {
  type DealerAccount,
  getAccountList,
  getDealerFile,
  getSubDealerList,
  type SubDealer,
  type SubDealerQuery,
} from './dealerService';

/** The dealers that buy from the open account. */
export const subDealerList = defineList<SubDealer, SubDealerQuery>({
  namespace: 'subDealerList',
  pageSize: 6,
  keyOf: ({ id }) => id,
  fetch: getSubDealerList,
  // Fills the one member that SubDealerQuery requires and that neither the search nor a filter
  // supplies.
  always: () => ({ status: '' }),
  search: { key: 'nameFuzzy', placeholder: '请输入下级经销商名称' },
  filters: [
    { kind: 'cascade', key: 'mtgChannel', label: '经营类型', options: getClsTree },
    { kind: 'range', keys: ['createStartAt', 'createEndAt'], label: '创建时间', bothOrNone: true },
  ],
});

/** The dealer's own accounts. */
export const dealerList = defineList<DealerAccount, object>({
  namespace: 'dealerList',
  pageSize: 6,
  keyOf: ({ id }) => id,
  fetch: getAccountList,
});

export const dealerDetail = withEffects({ namespace: 'dealerDetail' }, { getDetail: getDealerFile });

const INACTIVE = -17;

/**
 * Compares strictly, so a status that came as the text '-17' would not count as inactive.
 */
export const isInactive = ({ status }: { status: number }) => status === INACTIVE;
