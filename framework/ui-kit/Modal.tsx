import { type ReactNode, useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from './IconButton';
import { InputItem } from './InputItem';
import { Buttons, type ButtonsProps, isCancel, type ModalButton } from './ModalButtons';
import { Overlay } from './Overlay';
import { Portal } from './Portal';
import { ScrollView } from './scrolling';
import { createStyles } from './styles';
import { theme } from './theme';

interface ModalProps {
  visible: boolean;
  title?: string;
  /** Shows a cross beside the title. */
  closeable?: boolean;
  maskClosable?: boolean;
  onClose?: () => void;
  /** A button without `onPress` asks to close. */
  footer?: ModalButton[] | null;
  /** Takes the presses of the footer's buttons in their place. */
  onButton?: (button: ModalButton) => void;
  style?: StyleProp<ViewStyle>;
  onGone?: () => void;
  children?: ReactNode;
}

/** A dialog in the middle of the screen. Its owner hides it. */
export function Modal({
  visible,
  title,
  closeable = false,
  maskClosable = false,
  onClose,
  footer,
  onButton = ({ onPress }) => (onPress ?? onClose)?.(),
  style,
  onGone,
  children,
}: ModalProps) {
  return (
    <Overlay
      from="center"
      visible={visible}
      label={title}
      maskClosable={maskClosable}
      onClose={onClose}
      onGone={onGone}
      style={[styles.dialog, style]}
    >
      {!!title && <Text style={[styles.title, !children && styles.alone]}>{title}</Text>}
      {!!children && <ScrollView contentContainerStyle={styles.body}>{children}</ScrollView>}
      {!!footer?.length && <Buttons buttons={footer} onPress={onButton} />}
      {closeable && (
        <IconButton
          icon="close"
          label="关闭"
          size={14}
          color={theme.gray}
          style={styles.close}
          onPress={onClose}
        />
      )}
    </Overlay>
  );
}

interface OnceProps {
  children: (visible: boolean, press: (button?: ModalButton) => void, gone: () => void) => ReactNode;
  answer: (button?: ModalButton) => void;
  gone: () => void;
}

/** Shows a dialog that belongs to no screen and leaves with its first press. */
function Once({ children, answer, gone }: OnceProps) {
  const [visible, setVisible] = useState(true);
  const press = (button?: ModalButton) => {
    setVisible(false);
    answer(button);
  };
  return children(visible, press, gone);
}

/** The dialogs that belong to no screen, each with what takes it away. */
const open = new Map<number, () => void>();

function remove(key: number) {
  open.delete(key);
  Portal.remove(key);
}

/** `back` is the answer of a dialog that is taken away: somebody may wait for one. */
function show(children: OnceProps['children'], back?: ModalButton) {
  let isAnswered = false;
  const answer = (button?: ModalButton) => {
    if (isAnswered) return;
    isAnswered = true;
    button?.onPress?.();
  };
  const key = Portal.add(
    <Once answer={answer} gone={() => remove(key)}>
      {children}
    </Once>,
  );
  const close = () => {
    remove(key);
    answer(back);
  };
  open.set(key, close);
  return close;
}

/** Takes away the questions that are open, for a way to another screen. */
Modal.closeAll = () => {
  for (const close of [...open.values()]) close();
};

/**
 * A question or a notice. The back button stands for "取消", "关闭" or for the only button. Yields what takes it away
 * with that answer.
 */
Modal.alert = (title: string, message?: ReactNode, buttons: ModalButton[] = [{ text: '确定' }]) => {
  const back = buttons.length === 1 ? buttons[0] : buttons.find(isCancel);
  return show(
    (visible, press, gone) => (
      <Modal
        visible={visible}
        title={title}
        footer={buttons}
        onButton={press}
        onClose={() => back && press(back)}
        onGone={gone}
      >
        {typeof message === 'string' && message ? <Text style={styles.message}>{message}</Text> : message}
      </Modal>
    ),
    back,
  );
};

/** Asks for one line of text. */
Modal.prompt = (
  title: string,
  message: string | undefined,
  onOk: (text: string) => void,
  defaultValue = '',
  placeholder?: string,
) => {
  let text = defaultValue;
  const ok = { text: '确定', onPress: () => onOk(text) };
  show((visible, press, gone) => (
    <Modal
      visible={visible}
      title={title}
      footer={[{ text: '取消' }, ok]}
      onButton={press}
      onClose={press}
      onGone={gone}
    >
      {!!message && <Text style={styles.message}>{message}</Text>}
      <InputItem
        autoFocus
        fieldProps={{ name: 'text', initialValue: defaultValue }}
        placeholder={placeholder}
        accessibilityLabel={placeholder ?? title}
        onChangeText={(typed) => {
          text = typed;
        }}
        onSubmitEditing={() => press(ok)}
      />
    </Modal>
  ));
};

/** A choice of actions at the bottom of the screen. */
Modal.operation = (actions: ModalButton[]) => {
  show((visible, press, gone) => (
    <Overlay visible={visible} label="请选择操作" onClose={press} onGone={gone} style={styles.sheet}>
      <Actions actions={actions} onPress={press} />
    </Overlay>
  ));
};

function Actions({ actions, onPress }: { actions: ModalButton[]; onPress: ButtonsProps['onPress'] }) {
  const { bottom } = useSafeAreaInsets();
  const own = actions.filter((action) => !isCancel(action));
  return (
    <View style={{ paddingBottom: bottom }}>
      <Buttons stacked buttons={own} onPress={onPress} />
      <View style={styles.gap} />
      <Buttons stacked buttons={[actions.find(isCancel) ?? { text: '取消' }]} onPress={onPress} />
    </View>
  );
}

const styles = createStyles({
  dialog: { width: 300, borderRadius: 8 },
  sheet: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  title: {
    paddingTop: 20,
    paddingHorizontal: 40,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '600',
    textAlign: 'center',
    color: theme.dark,
  },
  alone: { paddingBottom: 20 },
  body: { paddingTop: 12, paddingBottom: 20, paddingHorizontal: 20, gap: 12 },
  message: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: theme.darkgray },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
  },
  gap: { height: 8, backgroundColor: theme.fill_grey },
});
