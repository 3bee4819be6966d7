/*
 * Shows one work order in a drawer and asks for its record by id. The outer component keeps the
 * last opened object in a ref, together with a count of openings, so the content outlives the
 * moment when `opened` is cleared. That count is the key of the inner component: a new opening
 * mounts a fresh one, which dispatches the request and hands the result to `RecordBody` to be laid
 * out in cards.
 */
import { RecordBody } from 'app/components/page/RecordBody';
import { CodeText } from 'app/components/record/codes';
import { Fact } from 'app/components/record/Fact';
import { SectionCard } from 'app/components/record/SectionCard';
import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import { Drawer } from 'framework/ui-kit/Drawer';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { getAfterSaleOrderStatusDesc } from '../codes';
import type { InstallModel } from '../orderDetail';
import { ServiceStatus } from './WorkOrderCard';
import { crmTimeText, timeText } from './workOrderTimes';

/** A work order that was opened. Each opening asks for it anew. */
export interface OpenedWorkOrder {
  id: string;
}

interface WorkOrderDrawerProps {
  model: InstallModel;
  opened: OpenedWorkOrder | undefined;
  onClose: () => void;
}

/** The full record of the work order that was opened. */
export function WorkOrderDrawer({ model, opened, onClose }: WorkOrderDrawerProps) {
  // It keeps its look while it leaves.
  const last = useRef({ opened, opening: 0 });
  // Openings are told apart by object identity, not by id. Opening A gives 1, closing it leaves
  // the ref alone, and opening A again with a new object gives 2, which remounts the content. The
  // caller must therefore keep the same object between renders, since a new one at each render
  // would restart the request each time.
  if (opened && opened !== last.current.opened) last.current = { opened, opening: last.current.opening + 1 };
  // Undefined until the first opening, so until then no content is mounted and nothing is asked
  // for.
  const shown = last.current.opened;
  return (
    <Drawer visible={!!opened} onClose={onClose} label="工单详情">
      <View style={styles.body}>
        {shown && <WorkOrder key={last.current.opening} model={model} id={shown.id} />}
      </View>
    </Drawer>
  );
}

/**
 * Passed for the creation time only: "20240501020000" reads as 2024-05-01 10:00:00. The change
 * time is already local and goes without it. A text that isn't 14 digits, such as "0", shows "--".
 */
const HOURS_TO_LOCAL = 8;

function WorkOrder({ model, id }: { model: InstallModel; id: string }) {
  // The model throws a `Refusal` when the reply holds no record, so the render function below can
  // read the fields without checking for undefined.
  const workOrder = useRecord(() => dispatch(model.getAfterSaleOrderDetail(id)));
  // The fallbacks use `||`, so an empty text is replaced just like an absent one.
  // `workOrderStatus` and `status` are separate fields, shown in separate cards.
  return (
    <RecordBody of={workOrder}>
      {(record) => (
        <ScrollView contentContainerStyle={styles.content}>
          <Card label="商品信息">
            <Fact look="small" label="商品名称：">
              {record.itemName || '--'}
            </Fact>
            <Fact look="small" label="商品编码：">
              {record.itemCode || '--'}
            </Fact>
            <Fact look="small" label="商品型号：">
              {record.model || '--'}
            </Fact>
          </Card>
          <Card label="服务工单信息">
            <Fact look="small" label="服务工单号：">
              {record.crmObjectId || '--'}
            </Fact>
            <ServiceStatus status={record.workOrderStatus} cancelReason={record.cancelReason} none="--" />
            <Fact look="small" label="服务要求：">
              {record.serviceRequired}
            </Fact>
            <Fact look="small" label="服务工单创建日期：">
              {crmTimeText(record.crmCreatedAt, HOURS_TO_LOCAL)}
            </Fact>
            <Fact look="small" label="服务工单修改日期：">
              {crmTimeText(record.crmUpdatedAt)}
            </Fact>
          </Card>
          <Card label="处理结果">
            <Fact look="small" label="网点处理结果：">
              {record.handleResult || '暂无'}
            </Fact>
            <Fact look="small" label="网点跟进内容：">
              {record.followUpContent || '暂无'}
            </Fact>
          </Card>
          <Card label="工单信息">
            <Fact look="small" label="工单状态：">
              <CodeText of={getAfterSaleOrderStatusDesc(record.status)} none="--" />
            </Fact>
            <Fact look="small" label="工单创建日期：">
              {timeText(record.createdAt)}
            </Fact>
            <Fact look="small" label="工单修改日期：">
              {timeText(record.updatedAt)}
            </Fact>
          </Card>
        </ScrollView>
      )}
    </RecordBody>
  );
}

const Card = ({ label, children }: { label: string; children: ReactNode }) => (
  <SectionCard label={label} contentStyle={styles.lines}>
    {children}
  </SectionCard>
);

const styles = createStyles({
  body: { flex: 1, backgroundColor: theme.fill_grey },
  content: { padding: theme.padding, paddingBottom: 50 },
  lines: { gap: 6, padding: theme.padding },
});
