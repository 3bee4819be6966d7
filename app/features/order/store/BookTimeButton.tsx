/*
 * Lets the user wish for an installation day and slot in a popup, as long as the order has no
 * install under way and changes are left. Pressing the button checks both conditions, copies the
 * order's present wish into local state and opens the popup; its fields edit that copy, and saving
 * validates it before anything is sent.
 */
import { PopupModal } from 'app/components/PopupModal';
import type { Act } from 'app/components/page/useAct';
import { dispatch } from 'app/state/model';
import { dayOf } from 'framework/core/day';
import { Button } from 'framework/ui-kit/Button';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { bookTimeOf } from '../bookTime';
import { BookTimeFields, type BookTimeWish } from '../form/BookTimeFields';
import { orderDetail } from '../orderDetail';
import type { PlacedOrder } from '../orderTypes';

const MOST_CHANGES = 3;
const NOT_INSTALLED = 0;

/** The button that sets when the goods are to be installed; that may be changed three times. */
export function BookTimeButton({ order, act }: { order: PlacedOrder; act: Act }) {
  // Open on an order that has had so many changes: after the next one, known or not, its wish is out of date.
  const [openAt, setOpenAt] = useState<number>();
  const [wish, setWish] = useState<BookTimeWish>({ bookSlot: '0' });
  // An order without a count has not been changed yet, so all three changes are left.
  const changes = order.updateCrmBookTimeCnt ?? 0;

  const close = () => setOpenAt(undefined);
  const open = () => {
    // Both '0' and null become 0 and pass; a missing status becomes NaN and is refused.
    if (Number(order.installStatus) !== NOT_INSTALLED)
      return Toast.info('该订单已产生报装工单，不能填写预期安装时间了');
    if (changes >= MOST_CHANGES) return Toast.info('已没有修改次数');
    // Starts from the order's wish each time, which drops edits that were closed without saving.
    setWish({ bookDay: dayOf(order.crmBookTime), bookSlot: order.crmBookTimeScope ?? '0' });
    // Opened at 1 change, the popup disappears once the order arrives with 2, even if close hasn't
    // run.
    setOpenAt(changes);
  };

  const save = () => {
    if (!wish.bookDay) return Toast.info('请选择期望预约日期');
    const time = bookTimeOf(wish.bookDay, wish.bookSlot);
    // The time is null when day and slot give none, and then nothing is sent.
    if (time.crmBookTime === null) return Toast.info('请选择期望预约时间段');
    act({
      send: async () => {
        // Closing waits for the request, so a failed one leaves the popup open with the wish in
        // it.
        await dispatch(orderDetail.bookTime({ id: order.id, ...time }));
        close();
      },
      done: '成功提交期望安装时间',
      isOnce: true,
    });
  };

  return (
    <>
      <Button size="small" onPress={open}>
        期望安装时间
      </Button>
      <PopupModal
        visible={openAt === changes}
        title={`选择期望安装时间(还有${MOST_CHANGES - changes}次修改次数)`}
        closeable
        onClose={close}
      >
        <BookTimeFields {...wish} onChange={(change) => setWish((now) => ({ ...now, ...change }))} />
        <View style={styles.foot}>
          <Button type="default" style={styles.button} onPress={close}>
            关闭
          </Button>
          <Button style={styles.button} onPress={save}>
            确定
          </Button>
        </View>
      </PopupModal>
    </>
  );
}

const styles = createStyles({
  foot: { flexDirection: 'row', gap: 12, padding: theme.padding },
  button: { flex: 1 },
});
