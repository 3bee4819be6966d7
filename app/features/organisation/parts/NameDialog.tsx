/*
 * Shows a dialog with one text field and sends the text through the page's `act`. `stage` drives
 * it: 'filling' shows the modal, 'saving' hides it while `send` runs, and a failure goes back to
 * 'filling' with the typed text kept. Closing sets 'over', and `onGone` then waits until the modal
 * has gone; after a success it is called directly.
 */
import { useLeaveGuard } from 'app/components/form/useLeaveGuard';
import type { Act } from 'app/components/page/useAct';
import { InputItem } from 'framework/ui-kit/InputItem';
import { Modal } from 'framework/ui-kit/Modal';
import { useState } from 'react';

export interface NameQuestion {
  title: string;
  /** Of a department that has one. */
  name?: string;
  placeholder?: string;
  send: (name: string) => Promise<unknown>;
}

interface NameDialogProps extends NameQuestion {
  act: Act;
  /** It is answered, or was given up. */
  onGone: () => void;
}

/** Asks for a department's name, and again for one that did not get through. */
export function NameDialog({ title, name = '', placeholder, send, act, onGone }: NameDialogProps) {
  const [text, setText] = useState(name);
  const [stage, setStage] = useState<'filling' | 'saving' | 'over'>('filling');
  // Asks before leaving only if the text differs from the name it began with, so an untouched
  // dialog holds nobody back.
  useLeaveGuard(() => stage !== 'over' && text !== name, stage === 'saving' ? 'saving' : 'filling');

  const submit = () =>
    act({
      async send() {
        setStage('saving');
        try {
          await send(text);
        } catch (failure) {
          setStage('filling');
          // `act` has to see the failure too, or it would take the sending as done.
          throw failure;
        }
        onGone();
      },
    });
  return (
    <Modal
      visible={stage === 'filling'}
      title={title}
      footer={[{ text: '取消' }, { text: '确定', onPress: submit }]}
      onClose={() => setStage('over')}
      onGone={() => stage === 'over' && onGone()}
    >
      <InputItem
        autoFocus
        value={text}
        placeholder={placeholder}
        accessibilityLabel={placeholder ?? title}
        onChangeText={setText}
        onSubmitEditing={submit}
      />
    </Modal>
  );
}
