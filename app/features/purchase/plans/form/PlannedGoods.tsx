/*
 * Lists the goods of a plan with their editing actions, and the amount of each product group below
 * them. The lines belong to the parent: editing, stepping and removing all go through its state
 * setter, and the new lines come back as props.
 */
import { Divider } from 'app/components/Divider';
import { yuanInWan } from 'app/components/formatMoney';
import { SectionCard } from 'app/components/record/SectionCard';
import { phrase } from 'framework/core/phrase';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type Dispatch, Fragment, type SetStateAction, useCallback } from 'react';
import { Text, View } from 'react-native';
import { PlanLineRow } from '../../lines/parts/PlanLineRow';
import { useLineSheet } from '../../lines/parts/useLineSheet';
import { lineId, type PurchaseLine, putLine, stepLine } from '../../lines/purchaseLine';
import type { GroupPlan } from './planDraft';

interface PlannedGoodsProps {
  lines: readonly PurchaseLine[];
  onLines: Dispatch<SetStateAction<readonly PurchaseLine[]>>;
  groups: readonly GroupPlan[];
  /** Opens the goods picker. */
  onAdd: () => void;
}

/** The goods of a plan that is being written. */
export function PlannedGoods({ lines, onLines: change, groups, onAdd }: PlannedGoodsProps) {
  const { open, sheet } = useLineSheet({ isPlan: true });
  // The sheet answers later, when the user is done. The updater form therefore puts the edited
  // line into the lines held at that moment, so changes made in between aren't overwritten.
  const edit = useCallback(
    (line: PurchaseLine) => open(line, (edited) => change((held) => putLine(held, edited))),
    [open, change],
  );
  // Working from the held lines lets quick repeated presses build on each other instead of on the
  // same rendered list.
  const step = useCallback(
    (line: PurchaseLine, quantity: number) => change((held) => stepLine(held, line, quantity)),
    [change],
  );
  // Compares by `lineId`, since the held line may be a newer object than the one the row was
  // rendered with.
  const remove = useCallback(
    (line: PurchaseLine) => change((held) => held.filter((other) => lineId(other) !== lineId(line))),
    [change],
  );
  // `lineId` also serves as the row key, so it must be unique among the lines. The group amounts
  // are in units of 10,000 yuan and are turned back into yuan for `yuanInWan`: 1.2346 becomes
  // 12346.
  return (
    <SectionCard label="商品信息" operations={[{ text: '商品', icon: 'antplus', onPress: onAdd }]}>
      {lines.map((line, place) => (
        <Fragment key={lineId(line)}>
          {place > 0 && <Divider />}
          <PlanLineRow line={line} onPress={edit} onStep={step} onRemove={remove} />
        </Fragment>
      ))}
      <View style={styles.sums}>
        {groups.map(({ id, name, amount }) => (
          <Text key={id} style={styles.text}>
            {phrase`${name}金额：`}
            <Text style={styles.amount}>{yuanInWan(amount.times(10_000))}</Text>
          </Text>
        ))}
      </View>
      {sheet}
    </SectionCard>
  );
}

const styles = createStyles({
  sums: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 16,
    rowGap: 4,
    padding: theme.padding,
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
  },
  text: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  amount: { color: theme.brown },
});
