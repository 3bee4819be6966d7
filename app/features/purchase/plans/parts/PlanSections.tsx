/*
 * Holds what several plan views share: how a status is judged and coloured, the section with a
 * plan's facts, and the section with its goods. The goods section has two modes, a plain list, or
 * a comparison with earlier lines once `was` is given.
 */
import { Divider } from 'app/components/Divider';
import { wan, yuan } from 'app/components/formatMoney';
import { isChanged } from 'app/components/record/isChanged';
import { RecordSection } from 'app/components/record/RecordSection';
import { areLinesChanged, sameGoods } from 'app/features/goods/compareLines';
import { GoodsLine } from 'app/features/goods/parts/GoodsLine';
import { momentOf } from 'framework/core/day';
import { phrase } from 'framework/core/phrase';
import { theme } from 'framework/ui-kit/theme';
import { Fragment } from 'react';
import type { MonthlyPlan, MonthlyPlanItem } from '../planTypes';

/** Statuses in which a plan waits for the dealer to mend it. */
export const isRejected = (statusDesc: string) => /驳回$/.test(statusDesc);
/**
 * Red is for a status that ends in "驳回"; everything else is green, a plan that still waits
 * included.
 */
export const planColor = (statusDesc: string) => (isRejected(statusDesc) ? theme.red : theme.green);

export const PlanInfo = ({ plan }: { plan: MonthlyPlan }) => (
  <RecordSection
    label="计划信息"
    rows={[
      { label: '编号：', value: plan.serial },
      { label: '计划月份：', value: plan.planYearTime },
      { label: '产品组：', value: plan.productTeamName },
      { label: '经销商：', value: plan.purchaserName },
      { label: '经销商编码：', value: plan.purchaserCode },
      { label: '计划总金额：', value: wan(plan.amount), color: theme.brown },
      {
        label: '修改时间：',
        value: momentOf(plan.updatedAt) ?? '',
      },
    ]}
  />
);

/**
 * An empty `was` still makes a comparison, in which every line counts as new; leave it out for a
 * plain list.
 */
interface PlanItemsProps {
  items: readonly MonthlyPlanItem[];
  /** In a comparison: the lines as they were. */
  was?: readonly MonthlyPlanItem[];
}

/** The goods of a plan. */
export const PlanItems = ({ items, was }: PlanItemsProps) => (
  <RecordSection label="商品信息" changed={was && areLinesChanged(was, items)}>
    {items.map((item, place) => {
      // Only `items` are walked, so goods that are in `was` alone get no line here.
      const old = was && sameGoods(was, item);
      // Without an old line this is false: new goods are marked once, by `isNew`, and not again at
      // quantity and price.
      const changed = (field: 'quantity' | 'price') => !!old && isChanged(old, item, field);
      return (
        <Fragment key={item.id ?? item.itemId}>
          {place > 0 && <Divider />}
          <GoodsLine
            name={item.itemName}
            image={item.itemImg}
            isNew={was && !old}
            facts={[
              { label: '规格型号：', value: item.itemModel, wide: true },
              { label: '商品编码：', value: item.itemCode, wide: true },
              {
                label: '数量：',
                value: phrase`${item.quantity} ${item.unit || '台'}`,
                color: theme.green,
                changed: changed('quantity'),
              },
              {
                label: '参考价：',
                value: yuan(item.price),
                color: theme.brown,
                changed: changed('price'),
              },
            ]}
          />
        </Fragment>
      );
    })}
  </RecordSection>
);
