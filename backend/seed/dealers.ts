/** The kinds of business a dealer can have. */
export const dealerClasses = [
  {
    id: 11,
    name: '零售渠道',
    children: [
      { id: 111, name: '专卖店' },
      { id: 112, name: '家电卖场' },
    ],
  },
  {
    id: 12,
    name: '工程渠道',
    children: [
      { id: 121, name: '家装公司' },
      { id: 122, name: '精装楼盘' },
    ],
  },
  { id: 13, name: '电商渠道', children: [] },
];

/** Who buys from which of the dealer accounts. */
export const subDealers = [
  { id: 351, dealerId: 301, companyName: '富阳恒泰家电经营部', mtgChannel: 111 },
  { id: 352, dealerId: 301, companyName: '临安百盛厨卫有限公司', mtgChannel: 121 },
];
