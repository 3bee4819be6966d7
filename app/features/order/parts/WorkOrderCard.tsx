/*
 * Shows an install work order as a list card, and provides the two pieces that the drawer with the
 * full record shares with it. `CodeText` draws a code's description in its colour, grey if it has
 * none; `ServiceStatus` draws the service's state through it and adds a second line for a
 * cancelled service.
 */
import { CardLine, ListCard } from 'app/components/lists/ListCard';
import { theme } from 'framework/ui-kit/theme';
import { Text } from 'react-native';
import {
  type CodeDesc,
  getAfterSaleOrderStatusDesc,
  getWorkOrderCancelReasonDesc,
  getWorkOrderStatusDesc,
  serviceCancelled,
} from '../codes';
import type { InstallWorkOrder } from '../orderTypes';
import { timeText } from '../workOrderTimes';

interface WorkOrderCardProps {
  workOrder: InstallWorkOrder;
  onPress: () => void;
}

/** An install work order in a list. */
export const WorkOrderCard = ({ workOrder, onPress }: WorkOrderCardProps) => (
  <ListCard
    title={`工单号：${workOrder.crmObjectId}`}
    extra={<CodeText of={getAfterSaleOrderStatusDesc(workOrder.status)} />}
    onPress={onPress}
  >
    <CardLine label="商品名称：">{workOrder.itemName}</CardLine>
    <CardLine label="商品编码：">{workOrder.itemCode}</CardLine>
    <CardLine label="商品型号：">{workOrder.model}</CardLine>
    <CardLine label="服务要求：">{workOrder.serviceRequired}</CardLine>
    <ServiceStatus status={workOrder.lastOrderStatus} cancelReason={workOrder.cancelReason} />
    <CardLine label="创建人：">{workOrder.createdBy}</CardLine>
    <CardLine label="创建时间：">{timeText(workOrder.createdAt)}</CardLine>
  </ListCard>
);

/** A code's text in its colour. */
export const CodeText = ({ of: { text, color }, none }: { of: CodeDesc; none?: string }) => (
  <Text style={{ fontSize: 12, color: color ?? theme.gray }}>{text ?? none}</Text>
);

/**
 * The reason is drawn only when `status` strictly equals `serviceCancelled`; otherwise
 * `cancelReason` is ignored. Its description is spread over a red default, so a `color` key of its
 * own replaces the red. `none` stands in for the status text only, not for the reason.
 */
interface ServiceStatusProps {
  status?: string;
  cancelReason?: string;
  /** Stands for a status that is missing or unknown. */
  none?: string;
}

/** How the service stands; of a cancelled one also why. */
export const ServiceStatus = ({ status, cancelReason, none }: ServiceStatusProps) => (
  <>
    <CardLine label="服务工单状态：">
      <CodeText of={getWorkOrderStatusDesc(status)} none={none} />
    </CardLine>
    {status === serviceCancelled && (
      <CardLine label="服务取消原因：">
        <CodeText of={{ color: theme.red, ...getWorkOrderCancelReasonDesc(cancelReason) }} />
      </CardLine>
    )}
  </>
);
