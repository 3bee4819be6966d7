import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useRef, useState } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';
import { FormContext } from './Form';
import { Portal } from './Portal';
import { getWindowHeight } from './styles';
import { useDialog, useOnTop } from './useDialog';
import { usePanelMotion } from './usePanelMotion';

interface OverlayProps {
  visible: boolean;
  /** Asked for by the back button, Escape and, with `maskClosable`, a tap beside the panel. The owner hides it. */
  onClose?: () => void;
  maskClosable?: boolean;
  from?: 'bottom' | 'center';
  /** The dialog's name for screen readers. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Runs when it has left the screen. */
  onGone?: () => void;
  children?: ReactNode;
}

/**
 * A panel over a dimmed mask that covers the whole app, above whatever is open already.
 * It makes room while another screen lies over its own.
 */
export function Overlay(props: OverlayProps) {
  const { onGone } = props;
  const navigation = useContext(NavigationContext);
  const form = useContext(FormContext);
  const onTop = useOnTop();
  const visible = props.visible && onTop;
  const { progress, isPresent, isThere } = usePanelMotion(visible, () => !props.visible && onGone?.());
  // While it leaves it keeps its last look, though its owner may have dropped what it showed.
  const drawn = useRef(props);
  if (visible) drawn.current = props;

  if (!isPresent) return null;
  return (
    <Portal>
      <NavigationContext value={navigation}>
        <FormContext value={form}>
          <Layer {...drawn.current} visible={visible} isThere={isThere} progress={progress} />
        </FormContext>
      </NavigationContext>
    </Portal>
  );
}

function Layer({
  visible,
  onClose,
  maskClosable = true,
  from = 'bottom',
  label,
  style,
  isThere,
  progress,
  children,
}: OverlayProps & { isThere: boolean; progress: Animated.Value }) {
  const layer = useDialog(visible, onClose);
  const [height, setHeight] = useState(getWindowHeight);
  const bottom = from === 'bottom';
  const entry = bottom
    ? { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }
    : { scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0.94, 1] }) };

  return (
    // On its way it still takes the second tap of a double tap, and does nothing with it.
    <View ref={layer} style={StyleSheet.absoluteFill}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.mask, { opacity: progress }]}>
        <Pressable
          style={styles.fill}
          accessible={false}
          tabIndex={-1}
          aria-hidden
          onPress={maskClosable && isThere ? onClose : undefined}
        />
      </Animated.View>
      <AboveKeyboard
        pointerEvents={isThere ? 'box-none' : 'none'}
        style={[styles.fill, bottom ? styles.bottom : styles.center]}
      >
        <Animated.View
          role="dialog"
          aria-modal
          aria-hidden={!visible}
          aria-label={label}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[styles.panel, style, { transform: [entry] }, !bottom && { opacity: progress }]}
        >
          {children}
        </Animated.View>
      </AboveKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  bottom: { justifyContent: 'flex-end' },
  center: { justifyContent: 'center', alignItems: 'center' },
  panel: { flexShrink: 1, maxHeight: '90%', overflow: 'hidden', backgroundColor: '#fff' },
});
