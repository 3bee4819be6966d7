import type { CodeDesc } from 'app/components/record/codes';
import { RecordHeader } from 'app/components/record/RecordHeader';
import { RedPacket } from 'app/images/RedPacket';
import { momentOf } from 'framework/core/day';
import { getOrderInstallStatusDesc, getOrderStatusDesc, getOrderStkStatusDesc, orderStatus } from '../codes';
import type { OrderDraft } from '../orderTypes';
import { stampOf } from '../rights';

interface OrderHeaderProps {
  order: OrderDraft;
  /** How the order stands, and its stamp. A record of the past has neither. */
  showStatus?: boolean;
  /** Leaves out what doesn't matter to a change. */
  isEdit?: boolean;
  /** At the dealer the lines alone tell of installs. */
  isDealer?: boolean;
  isWholesale?: boolean;
}

/** Who sold the goods; of a wholesale order also to whom. */
const partiesOf = (order: OrderDraft, isWholesale: boolean) =>
  isWholesale
    ? [
        { label: '发货经销商:', value: order.dealerName },
        { label: '收货经销商:', value: order.purchaserDealerName },
      ]
    : [
        { label: '门店名称:', value: order.storeName },
        { label: '创单店员:', value: order.clerkName },
      ];

const status = (label: string, { text, color }: CodeDesc) => ({ label, value: text, color });

/** The order's number, where it comes from and how it stands. */
export function OrderHeader({
  order,
  showStatus = false,
  isEdit = false,
  isDealer = false,
  isWholesale = false,
}: OrderHeaderProps) {
  const { createdAt } = order;
  const stockOut = getOrderStkStatusDesc(order.stkOutStat);
  const isCancelled = Number(order.status) === orderStatus.cancelled;
  return (
    <RecordHeader
      stamp={showStatus ? stampOf(order) : undefined}
      rows={[
        { label: '订单编号:', value: order.orderSerial },
        ...partiesOf(order, isWholesale),
        showStatus &&
          !isEdit &&
          !isWholesale && {
            label: '红包发放状态:',
            extra: <RedPacket sent={order.sendRedpack === 1} />,
          },
        showStatus && status('发货状态:', getOrderStatusDesc(order.status)),
        showStatus && !isCancelled && !!stockOut.text && status('出库状态:', stockOut),
        showStatus &&
          !isEdit &&
          !isDealer &&
          status('报装状态:', getOrderInstallStatusDesc(order.installStatus)),
        { label: '创单时间:', value: momentOf(createdAt) },
      ]}
    />
  );
}
