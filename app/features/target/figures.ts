import type { Rule } from 'framework/ui-kit/Form';
import type { FigureKey } from './targetService';

export interface Figure {
  key: FigureKey;
  /** In the form. */
  label: string;
  unit: string;
  /** On the boards. */
  title: string;
  /** Below a bar. */
  caption: string;
  /** Where it is missing. */
  missing: string;
}

/** What a store and its people set themselves as targets, in the order in which it is typed. */
export const figures: readonly Figure[] = [
  {
    key: 'validIntentCusQty',
    label: '新增意向客户数量',
    unit: '个',
    title: '获取有效客户联系方式',
    caption: '获取有效\n客户联系\n方式',
    missing: '新增意向客户数量',
  },
  {
    key: 'followIntentCusQty',
    label: '跟进意向客户数量',
    unit: '个',
    title: '跟进意向客户数量',
    caption: '跟进意向\n客户数量',
    missing: '跟进有效客户数量',
  },
  {
    key: 'intent2OldCusQty',
    label: '转化有效客户数量',
    unit: '个',
    title: '转化有效客户数量',
    caption: '转化有效\n客户数量',
    missing: '转化有效客户数量',
  },
  {
    key: 'channelCusQty',
    label: '新增渠道资源数量',
    unit: '个',
    title: '新增渠道资源数量',
    caption: '新增渠道\n资源数量',
    missing: '新增渠道客户数量',
  },
  {
    key: 'amount',
    label: '完成业绩',
    unit: '万元',
    title: '完成业绩(单位：万元)',
    caption: '完成业绩\n(万元)',
    missing: '销售业绩',
  },
];

export const isAbove0 = (text: string) => Number(text) > 0;

export const ruleOf = ({ missing }: Figure): Rule => ({
  required: true,
  validator: isAbove0,
  message: `${missing}: 请输入 大于0 的数字`,
});
