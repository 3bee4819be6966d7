import { Button } from 'framework/ui-kit/Button';
import { TextField } from 'framework/ui-kit/InputItem';
import { Modal } from 'framework/ui-kit/Modal';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useRef, useState } from 'react';
import type { Act, Action } from '../page/useAct';
import { useLeaveGuard } from './useLeaveGuard';

interface TextDialogButtonProps {
  /** The button's text. */
  children: string;
  /** Of the dialog. */
  title: string;
  hint: string;
  maxLength: number;
  submitText?: string;
  /** The text may stay empty. */
  isOptional?: boolean;
  act: Act;
  /** What is done with the text, once the dialog is gone. What was typed stays for another try until it is done. */
  action: (text: string) => Action;
}

/** A button that asks for a few words first. */
export function TextDialogButton({
  children,
  title,
  hint,
  maxLength,
  submitText = '确定',
  isOptional,
  act,
  action,
}: TextDialogButtonProps) {
  const [visible, setVisible] = useState(false);
  const [text, setText] = useState('');
  const isGiven = useRef(false);
  /** It was sent, and may have to be sent again. */
  const [isTried, setTried] = useState(false);
  useLeaveGuard(() => !!text && (visible || isTried));

  const forget = () => {
    setText('');
    setTried(false);
  };

  const submit = () => {
    isGiven.current = true;
    setVisible(false);
  };
  const goOn = () => {
    if (!isGiven.current) return;
    isGiven.current = false;
    const { send, ...rest } = action(text.trim());
    act({
      ...rest,
      async send() {
        setTried(true);
        await send();
        forget();
      },
      onNews: () => setTried(false),
    });
  };

  return (
    <>
      <Button type="default" size="small" onPress={() => setVisible(true)}>
        {children}
      </Button>
      <Modal
        visible={visible}
        title={title}
        closeable
        onClose={() => {
          setVisible(false);
          forget();
        }}
        onGone={goOn}
      >
        <TextField
          multiline
          returnKeyType="default"
          value={text}
          onChangeText={setText}
          maxLength={maxLength}
          placeholder={hint}
          accessibilityLabel={hint}
          style={styles.text}
        />
        <Button disabled={!text.trim() && !isOptional} onPress={submit}>
          {submitText}
        </Button>
      </Modal>
    </>
  );
}

const styles = createStyles({
  text: {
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
