/*
 * Shows an install work order as a card that can be pressed, with its goods, its service status
 * and who created it when. The service status is a component of its own, so it can also stand
 * outside the card. Codes are turned into texts by the functions from `codes`, and the creation
 * time by `timeText`.
 */
import { ListCard } from 'app/components/lists/ListCard';
import { CodeText } from 'app/components/record/codes';
import { Fact } from 'app/components/record/Fact';
import { phrase } from 'framework/core/phrase';
import { theme } from 'framework/ui-kit/theme';
import {
  getAfterSaleOrderStatusDesc,
  getWorkOrderCancelReasonDesc,
  getWorkOrderStatusDesc,
  serviceCancelled,
} from '../codes';
import type { InstallWorkOrder } from '../orderTypes';
import { timeText } from './workOrderTimes';

interface WorkOrderCardProps {
  /**
   * Carries two statuses with separate sets of texts: `status` stands in the card's corner,
   * `lastOrderStatus` in the service row below. Their description functions can't be swapped.
   */
  workOrder: InstallWorkOrder;
  onPress: () => void;
}

/** An install work order in a list. */
export const WorkOrderCard = ({ workOrder, onPress }: WorkOrderCardProps) => (
  <ListCard
    title={phrase`工单号：${workOrder.crmObjectId}`}
    extra={<CodeText of={getAfterSaleOrderStatusDesc(workOrder.status)} />}
    onPress={onPress}
  >
    <Fact look="small" label="商品名称：">
      {workOrder.itemName}
    </Fact>
    <Fact look="small" label="商品编码：">
      {workOrder.itemCode}
    </Fact>
    <Fact look="small" label="商品型号：">
      {workOrder.model}
    </Fact>
    <Fact look="small" label="服务要求：">
      {workOrder.serviceRequired}
    </Fact>
    <ServiceStatus status={workOrder.lastOrderStatus} cancelReason={workOrder.cancelReason} />
    <Fact look="small" label="创建人：">
      {workOrder.createdBy}
    </Fact>
    <Fact look="small" label="创建时间：">
      {timeText(workOrder.createdAt)}
    </Fact>
  </ListCard>
);

interface ServiceStatusProps {
  status?: string;
  /**
   * Shown only while `status` equals `serviceCancelled`, and otherwise ignored. It is red unless
   * its description brings a colour, which is spread later and wins.
   */
  cancelReason?: string;
  /** Stands for a status that is missing or unknown. */
  none?: string;
}

/** How the service stands; of a cancelled one also why. */
export const ServiceStatus = ({ status, cancelReason, none }: ServiceStatusProps) => (
  <>
    <Fact look="small" label="服务工单状态：">
      <CodeText of={getWorkOrderStatusDesc(status)} none={none} />
    </Fact>
    {status === serviceCancelled && (
      <Fact look="small" label="服务取消原因：">
        <CodeText of={{ color: theme.red, ...getWorkOrderCancelReasonDesc(cancelReason) }} />
      </Fact>
    )}
  </>
);
