import type { Option } from 'framework/ui-kit/option';

/** Coded from 0, in the order in which they are offered. */
const coded = (...labels: string[]): Option<number>[] => labels.map((label, value) => ({ value, label }));

export const houseTypes = coded('小区', '别墅', '自建房');
export const decorationStyles = coded('欧式风格', '美式风格', '中式风格', '现代风格', '其他');

/** How customers are won; 1 to 4 by a channel resource of the same kind. */
export const channels = coded(
  '自然进店',
  '老客户介绍',
  '家装设计师',
  '异业',
  '三工',
  '电销',
  '终端拦截',
  '第三方媒体',
  '小区',
);

/** How much a channel resource is worth to the store, as the forms offer it. */
export const levels: Option<number>[] = [
  { value: 3, label: 'S类' },
  { value: 0, label: 'A类' },
  { value: 1, label: 'B类' },
  { value: 2, label: 'C类' },
];
export const companyTypes = coded('连锁家装公司', '中小型家装公司', '全包家装', '家装/设计工作室');
