import { RedPacket } from 'app/images/RedPacket';
import { Stamp } from 'app/images/Stamp';
import dayjs from 'dayjs';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import {
  type CodeDesc,
  getOrderInstallStatusDesc,
  getOrderStatusDesc,
  getOrderStkStatusDesc,
  orderStatus,
} from '../codes';
import type { OrderDraft } from '../orderTypes';
import { stampOf } from '../rights';

interface OrderHeaderProps {
  order: OrderDraft;
  /** How the order stands, and its stamp. A record of the past has neither. */
  showStatus?: boolean;
  /** Leaves out what doesn't matter to a change. */
  isEdit?: boolean;
}

/** The order's number, where it comes from and how it stands. */
export function OrderHeader({ order, showStatus = false, isEdit = false }: OrderHeaderProps) {
  const { orderSerial, storeName, clerkName, createdAt, sendRedpack } = order;
  const stamp = showStatus ? stampOf(order) : undefined;
  const stockOut = getOrderStkStatusDesc(order.stkOutStat);
  const isCancelled = Number(order.status) === orderStatus.cancelled;
  return (
    <View style={styles.card}>
      <Fact label="订单编号" value={orderSerial} />
      <Fact label="门店名称" value={storeName} besideStamp={!!stamp} />
      <Fact label="创单店员" value={clerkName} />
      {showStatus && (
        <>
          {!isEdit && (
            <Fact label="红包发放状态">
              <RedPacket sent={sendRedpack === 1} />
            </Fact>
          )}
          <Fact label="发货状态" {...status(getOrderStatusDesc(order.status))} />
          {!isCancelled && stockOut.text && <Fact label="出库状态" {...status(stockOut)} />}
          {!isEdit && <Fact label="报装状态" {...status(getOrderInstallStatusDesc(order.installStatus))} />}
        </>
      )}
      <Fact label="创单时间" value={createdAt && dayjs(createdAt).format('YYYY.MM.DD HH:mm:ss')} />
      {stamp && (
        <View style={styles.stamp}>
          <Stamp name={stamp} />
        </View>
      )}
    </View>
  );
}

const status = ({ text, color }: CodeDesc) => ({ value: text, color });

interface FactProps {
  label: string;
  value?: string | number;
  color?: string;
  besideStamp?: boolean;
  children?: ReactNode;
}

const Fact = ({ label, value, color = theme.color_text_secondary, besideStamp, children }: FactProps) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}:</Text>
    {children ?? (
      <Text style={[styles.value, { color }, besideStamp && styles.besideStamp]} selectable>
        {value}
      </Text>
    )}
  </View>
);

const styles = createStyles({
  card: {
    gap: 8,
    marginBottom: theme.margin,
    padding: theme.padding,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  fact: { flexDirection: 'row', gap: 4 },
  label: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  value: { flex: 1, fontSize: 14, lineHeight: 20 },
  besideStamp: { marginRight: 96 },
  stamp: { position: 'absolute', top: 30, right: 6, pointerEvents: 'none' },
});
