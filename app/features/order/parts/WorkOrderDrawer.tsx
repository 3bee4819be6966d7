/*
 * Shows the work order detail held by the order model in a drawer of four cards: goods, service
 * order, results and the work order itself. It requests nothing: whoever opens it also dispatches
 * the load, and this component follows the model's record and the loading state of that action.
 * While the load runs, a loading mark is drawn along with the cards.
 */
import { CardLine } from 'app/components/lists/ListCard';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { SectionCard } from 'app/components/record/SectionCard';
import { useLoading } from 'app/state/loading';
import { useModel } from 'app/state/model';
import { Drawer } from 'framework/ui-kit/Drawer';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { getAfterSaleOrderStatusDesc } from '../codes';
import type { OrderModel } from '../orderDetail';
import { crmTimeText, timeText } from '../workOrderTimes';
import { CodeText, ServiceStatus } from './WorkOrderCard';

/**
 * The parent holds `visible`; the drawer only reports through `onClose` that it wants to be
 * closed. `model` must be the one on which the detail is loaded, or record and loading mark won't
 * follow the request.
 */
interface WorkOrderDrawerProps {
  model: OrderModel;
  visible: boolean;
  onClose: () => void;
}

/**
 * Given to `crmTimeText` for the creation time only; the modification time is formatted without
 * it, so the two calls aren't interchangeable.
 */
const HOURS_TO_LOCAL = 8;

/** The full record of the work order that was opened. */
export function WorkOrderDrawer({ model, visible, onClose }: WorkOrderDrawerProps) {
  // Its fields are read without a null check, so the model has to hold an object even before the
  // first load. The fallbacks use `||`, so an empty string shows the placeholder just as a missing
  // value does.
  const record = useModel(model, ({ afterSaleOrderDetail }) => afterSaleOrderDetail);
  // The key is put together from the model's namespace and the action's name as text; renaming the
  // action means changing it here too, as the compiler needn't notice.
  const loading = useLoading(`${model.namespace}/getAfterSaleOrderDetail`);
  return (
    <Drawer visible={visible} onClose={onClose} label="工单详情">
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <Card label="商品信息">
          <CardLine label="商品名称：">{record.itemName || '--'}</CardLine>
          <CardLine label="商品编码：">{record.itemCode || '--'}</CardLine>
          <CardLine label="商品型号：">{record.model || '--'}</CardLine>
        </Card>
        <Card label="服务工单信息">
          <CardLine label="服务工单号：">{record.crmObjectId || '--'}</CardLine>
          <ServiceStatus status={record.workOrderStatus} cancelReason={record.cancelReason} none="--" />
          <CardLine label="服务要求：">{record.serviceRequired}</CardLine>
          <CardLine label="服务工单创建日期：">{crmTimeText(record.crmCreatedAt, HOURS_TO_LOCAL)}</CardLine>
          <CardLine label="服务工单修改日期：">{crmTimeText(record.crmUpdatedAt)}</CardLine>
        </Card>
        <Card label="处理结果">
          <CardLine label="网点处理结果：">{record.handleResult || '暂无'}</CardLine>
          <CardLine label="网点跟进内容：">{record.followUpContent || '暂无'}</CardLine>
        </Card>
        <Card label="工单信息">
          <CardLine label="工单状态：">
            <CodeText of={getAfterSaleOrderStatusDesc(record.status)} none="--" />
          </CardLine>
          <CardLine label="工单创建日期：">{timeText(record.createdAt)}</CardLine>
          <CardLine label="工单修改日期：">{timeText(record.updatedAt)}</CardLine>
        </Card>
      </ScrollView>
      <LoadingMark visible={loading} text="请求数据中" />
    </Drawer>
  );
}

/**
 * Gives the four sections the same icon, gap and padding.
 */
const Card = ({ label, children }: { label: string; children: ReactNode }) => (
  <SectionCard label={label} showIcon contentStyle={styles.lines}>
    {children}
  </SectionCard>
);

const styles = createStyles({
  body: { flex: 1, backgroundColor: theme.fill_grey },
  content: { padding: theme.padding, paddingBottom: 50 },
  lines: { gap: 6, padding: theme.padding },
});
