/*
 * Draws the list page of any document kind, with tabs, filters and loading left to the kind's own
 * `list`. Each row becomes a card with its serial, approval, facts and status, and a tap hands the
 * row to the kind's `open`. The refund amount shows just for kinds with a `feeOf`, which returns
 * have and shipments don't.
 */
import { yuan } from 'app/components/formatMoney';
import { ListCard } from 'app/components/lists/ListCard';
import { ListPage } from 'app/components/lists/ListPage';
import { CodeText } from 'app/components/record/codes';
import { FactGrid } from 'app/components/record/FactGrid';
import type { Entry } from 'app/router/screen';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import type { GoodsReturn, Shipment } from '../deliveryService';
import type { DocumentKind } from '../documentKind';

const approval = (auditStatus: number) => ({
  text: auditStatus === 0 ? '未审批' : '已审批',
  color: auditStatus === 1 ? theme.green : theme.red,
});

/**
 * Passes the entry on to the kind's list. The type asks for no more than `list.onEnter`, so kinds
 * with different rows and queries all fit.
 */
export const onEnter = (entry: Entry, { list }: { list: { onEnter: (entry: Entry) => void } }) =>
  list.onEnter(entry);

/** Shipments or returns. */
export default function DocumentList<Row extends Shipment | GoodsReturn, Query extends object>({
  kind: { name, list, open, serialOf, statuses, facts, feeOf },
}: {
  kind: DocumentKind<Row, Query>;
}) {
  return (
    <ListPage
      title={`${name}列表`}
      list={list}
      emptyText="还没有订单"
      renderItem={(row) => {
        // Compared as numbers, so a status that came as the text '-10' still matches -10 and dims
        // the card.
        const isCancelled = Number(row.status) === statuses.cancelled;
        // The defaults step in when a code's description lacks its text or colour.
        const { text = '未知状态', color = theme.red } = statuses.onCard(row.status);
        return (
          <ListCard
            title={serialOf(row)}
            dim={isCancelled}
            extra={<CodeText of={approval(row.auditStatus)} />}
            onPress={() => open(row)}
          >
            <FactGrid facts={facts(row)} dim={isCancelled} />
            <View style={styles.foot}>
              <Text style={[styles.text, { color }]}>{text}</Text>
              {feeOf && <Text style={styles.text}>{`退货金额：${yuan(feeOf(row))}`}</Text>}
            </View>
          </ListCard>
        );
      }}
    />
  );
}

const styles = createStyles({
  foot: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
  text: { fontSize: 12, lineHeight: 18, color: theme.brown },
});
