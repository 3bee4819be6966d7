/*
 * Shows a button that opens a dialog for a reason and passes that reason to `onCancel`. Submitting
 * doesn't call `onCancel` at once: it marks the reason as given and hides the dialog, and the call
 * follows when the dialog reports that it is gone.
 */
import { Button } from 'framework/ui-kit/Button';
import { TextField } from 'framework/ui-kit/InputItem';
import { Modal } from 'framework/ui-kit/Modal';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useRef, useState } from 'react';

const LONGEST = 100;
const HINT = '请输入取消变更原因';

/** Asks why a change is given up. What was typed stays, should the backend refuse. */
export function CancelChangeButton({ onCancel }: { onCancel: (reason: string) => void }) {
  const [visible, setVisible] = useState(false);
  const [reason, setReason] = useState('');
  // A ref, since the mark has to be readable in `goOn` without causing a render. It tells a
  // submitted dialog from one that was merely closed.
  const isGiven = useRef(false);

  const submit = () => {
    isGiven.current = true;
    setVisible(false);
  };
  // Runs after either way of closing. The mark is reset so that opening the dialog again and
  // dismissing it doesn't send the kept reason a second time.
  const goOn = () => {
    if (isGiven.current) onCancel(reason);
    isGiven.current = false;
  };

  return (
    <>
      <Button type="default" size="small" onPress={() => setVisible(true)}>
        取消变更
      </Button>
      <Modal
        visible={visible}
        title="取消变更订单"
        closeable
        maskClosable
        onClose={() => setVisible(false)}
        onGone={goOn}
      >
        <TextField
          multiline
          returnKeyType="default"
          value={reason}
          onChangeText={setReason}
          maxLength={LONGEST}
          placeholder={HINT}
          accessibilityLabel={HINT}
          style={styles.reason}
        />
        <Button disabled={!reason} onPress={submit}>
          提交
        </Button>
      </Modal>
    </>
  );
}

const styles = createStyles({
  reason: {
    height: 114,
    padding: theme.padding,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: 'top',
    borderRadius: theme.radius,
    borderWidth: 1,
    borderColor: theme.border_color_base,
  },
});
