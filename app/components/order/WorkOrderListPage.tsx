/*
 * Lists the work orders that the model holds and opens a drawer for the one pressed. The page
 * doesn't load the list itself, so it has to be in the model beforehand. Only the drawer's
 * visibility is local state.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import { dispatch, useModel } from '../../models/model';
import type { OrderModel } from '../../models/orderDetail';
import { EmptyPage } from '../page/EmptyPage';
import { PageNavBar } from '../page/PageNavBar';
import { WorkOrderCard } from './WorkOrderCard';
import { WorkOrderDrawer } from './WorkOrderDrawer';

/** The install work orders of an order, which its detail has loaded; a drawer shows one of them in full. */
export function WorkOrderListPage({ model }: { model: OrderModel }) {
  const list = useModel(model, ({ afterSaleOrderList }) => afterSaleOrderList);
  const [isOpen, setOpen] = useState(false);
  // Does nothing on mount; the returned cleanup empties the list when the page goes, so another
  // order doesn't begin with these rows.
  useEffect(() => () => void dispatch(model.setAfterSaleOrderList([])), [model]);

  // Opens the drawer at once, without waiting for the detail, which is requested by the same
  // `crmObjectId` that keys the row.
  const open = (workOrderId: string) => {
    setOpen(true);
    dispatch(model.getAfterSaleOrderDetail(workOrderId));
  };
  return (
    <View style={styles.page}>
      <PageNavBar>工单列表</PageNavBar>
      <FlatList
        data={list}
        keyExtractor={({ crmObjectId }) => crmObjectId}
        renderItem={({ item }) => <WorkOrderCard workOrder={item} onPress={() => open(item.crmObjectId)} />}
        ListEmptyComponent={<EmptyPage text="该订单还没有报装工单生成" />}
        contentContainerStyle={styles.list}
      />
      <WorkOrderDrawer model={model} visible={isOpen} onClose={() => setOpen(false)} />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  list: { gap: theme.margin, paddingTop: 4, paddingBottom: theme.padding, paddingHorizontal: theme.padding },
});
