/*
 * Asks twice before an order is cancelled: first a notice whose confirm button stays disabled
 * until the box is ticked, then an alert whose destructive choice calls `onCancel`. Confirming
 * closes the notice and leaves a page check in a ref; the modal's `onGone` runs `ask`, which takes
 * the check and opens the alert. Closing the notice in another way leaves the ref empty, so no
 * question follows.
 */
import { router } from 'app/router/router';
import { Button } from 'framework/ui-kit/Button';
import { Checkbox } from 'framework/ui-kit/Checkbox';
import { Modal } from 'framework/ui-kit/Modal';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useRef, useState } from 'react';
import { Text } from 'react-native';

const NOTICE =
  '订单信息一经取消不可恢复，请确保取消订单前已与消费者、管理员、财务管理员确认知晓订单取消原因，务必慎重操作！';

/** The button that cancels an order, after its notice was read and the question was answered. */
export function CancelOrderButton({ onCancel }: { onCancel: () => void }) {
  const [visible, setVisible] = useState(false);
  const [hasRead, setHasRead] = useState(false);
  /** Set once the notice was confirmed: whether the order's page still shows. */
  const confirmed = useRef<() => boolean>(undefined);

  const ask = () => {
    const isHere = confirmed.current;
    // Emptied at once, so one confirmation leads to one question at most and a later plain close
    // finds nothing here.
    confirmed.current = undefined;
    // Stops after a plain close, and when the page changed between the confirmation and this call.
    if (!isHere?.()) return;
    Modal.alert('确定取消该订单吗？', '', [
      { text: '暂不取消', style: 'cancel' },
      { text: '取消订单', style: 'destructive', onPress: onCancel },
    ]);
  };

  return (
    <>
      <Button type="default" size="small" onPress={() => setVisible(true)}>
        取消订单
      </Button>
      <Modal
        visible={visible}
        title="取消订单须知"
        closeable
        maskClosable
        onClose={() => setVisible(false)}
        onGone={ask}
      >
        <ScrollView style={styles.notice}>
          <Text style={styles.text}>{`\u3000\u3000${NOTICE}`}</Text>
        </ScrollView>
        <Checkbox checked={hasRead} onChange={setHasRead}>
          我已阅读
        </Checkbox>
        <Button
          disabled={!hasRead}
          onPress={() => {
            confirmed.current = router.here();
            setVisible(false);
            // Opening the notice again after a confirmation needs a new tick; a plain close keeps
            // the old one.
            setHasRead(false);
          }}
        >
          确定
        </Button>
      </Modal>
    </>
  );
}

const styles = createStyles({
  notice: { flexGrow: 0, maxHeight: 160 },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
});
