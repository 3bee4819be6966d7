/*
 * Lists the work orders of one order and opens the tapped one in a drawer. The rows and the drawer
 * share only the `opened` state: a tap sets it, closing the drawer clears it. The drawer gets just
 * the id and asks for the full record itself, so a row needn't hold all that the drawer shows.
 */
import { EmptyPage } from 'app/components/page/EmptyPage';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import { FlatList } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { View } from 'react-native';
import type { InstallModel } from '../orderDetail';
import type { WorkOrderParams } from '../routes';
import { WorkOrderCard } from './WorkOrderCard';
import { type OpenedWorkOrder, WorkOrderDrawer } from './WorkOrderDrawer';

interface WorkOrderListPageProps {
  model: InstallModel;
  params: WorkOrderParams;
}

/** The install work orders of an order; a drawer shows one of them in full. */
export function WorkOrderListPage({ model, params }: WorkOrderListPageProps) {
  const { orderSerial, workOrders } = params;
  // The model turns a reply without data into an empty list, which shows the empty page. A notice
  // supplies only `orderSerial`, so `workOrders` may be undefined here.
  const list = useRecord(() => dispatch(model.getAfterSaleOrderList(orderSerial)), workOrders);
  // Each tap stores a new object, even for the same row, because the drawer recognises a new
  // opening by identity.
  const [opened, setOpened] = useState<OpenedWorkOrder>();
  return (
    <View style={styles.page}>
      <PageNavBar>工单列表</PageNavBar>
      <RecordBody of={list}>
        {(rows) => (
          <FlatList
            data={rows}
            keyExtractor={({ crmObjectId }) => crmObjectId}
            renderItem={({ item }) => (
              <WorkOrderCard workOrder={item} onPress={() => setOpened({ id: item.crmObjectId })} />
            )}
            ListEmptyComponent={<EmptyPage text="该订单还没有报装工单生成" />}
            contentContainerStyle={styles.list}
          />
        )}
      </RecordBody>
      <WorkOrderDrawer model={model} opened={opened} onClose={() => setOpened(undefined)} />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  list: { gap: theme.margin, paddingTop: 4, paddingBottom: theme.padding, paddingHorizontal: theme.padding },
});
