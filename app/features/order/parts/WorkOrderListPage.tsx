/*
 * Lists the work orders that the model holds and opens a drawer for the one pressed. The list must
 * be in the model already, as this page doesn't request it; only the detail is loaded here. List
 * and drawer share the same model, so the reply reaches the drawer through it and not through
 * props.
 */
import { EmptyPage } from 'app/components/page/EmptyPage';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { dispatch, useModel } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import type { OrderModel } from '../orderDetail';
import { WorkOrderCard } from './WorkOrderCard';
import { WorkOrderDrawer } from './WorkOrderDrawer';

/** The install work orders of an order, which its detail has loaded; a drawer shows one of them in full. */
export function WorkOrderListPage({ model }: { model: OrderModel }) {
  const list = useModel(model, ({ afterSaleOrderList }) => afterSaleOrderList);
  const [isOpen, setOpen] = useState(false);
  // The effect only returns a clean-up: on leaving, or when the model changes, the list is
  // emptied, so that the next order doesn't begin with these entries.
  useEffect(() => () => void dispatch(model.setAfterSaleOrderList([])), [model]);

  // Opens the drawer without waiting for the reply; its loading mark covers the time until then.
  // The id is the card's `crmObjectId`, which also serves as the list key.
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
