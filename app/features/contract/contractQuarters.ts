import { sum } from 'framework/core/decimal';

export interface ContractQuarter {
  title: string;
  /** In units of 10,000 yuan, as are the months. */
  total: number;
  months: number[];
}

const quarters = ['第一季度', '第二季度', '第三季度', '第四季度'];

/** What a product group is to buy in each quarter of the contract's year. */
export const quartersOf = (monthTaskJson: string): ContractQuarter[] => {
  const tasks = JSON.parse(monthTaskJson || '[]') as number[];
  return quarters.map((title, place) => {
    const months = tasks.slice(place * 3, place * 3 + 3);
    return { title, total: sum(months).toNumber(), months };
  });
};
