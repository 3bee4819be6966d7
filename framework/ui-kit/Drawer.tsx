import { type ReactNode, useRef } from 'react';
import { Animated, PanResponder, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNoBackSwipe } from './backSwipe';
import { theme } from './theme';
import { useDialog } from './useDialog';
import { usePanelMotion } from './usePanelMotion';

/** A swipe to the right closes it when it goes this far, or is this quick: points, and points in a millisecond. */
const FAR = 60;
const QUICK = 0.2;

interface DrawerProps {
  visible: boolean;
  /** Asked for by the mask, a swipe, the back button and Escape. The owner hides it. */
  onClose: () => void;
  /** The drawer's name for screen readers. */
  label?: string;
  children?: ReactNode;
}

/**
 * A panel from the right over its screen; place it last in the screen's outermost view. What stands in it
 * keeps its state while it is closed, and it stays open under a screen that was opened from it.
 */
export function Drawer({ visible, onClose, label = '筛选', children }: DrawerProps) {
  const insets = useSafeAreaInsets();
  const layer = useDialog(visible, onClose);
  useNoBackSwipe(visible);
  const width = Math.round(useWindowDimensions().width * 0.84);
  const { progress, isPresent, isThere } = usePanelMotion(visible);
  const wasOpened = useRef(false);
  if (visible) wasOpened.current = true;

  const close = useRef(onClose);
  close.current = onClose;
  const start = useRef({ pageX: 0, timestamp: 0 });
  const swipe = useRef(
    PanResponder.create({
      onStartShouldSetPanResponderCapture({ nativeEvent: { pageX, timestamp } }) {
        start.current = { pageX, timestamp };
        return false;
      },
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => dx > 12 && dx > 2 * Math.abs(dy),
      onPanResponderRelease({ nativeEvent: { pageX, timestamp } }) {
        const distance = pageX - start.current.pageX;
        if (distance > FAR || distance / (timestamp - start.current.timestamp) > QUICK) close.current();
      },
    }),
  ).current;

  if (!wasOpened.current) return null;
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  return (
    <View ref={layer} style={[StyleSheet.absoluteFill, styles.layer, !isPresent && styles.hidden]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.mask, { opacity: progress }]}>
        <Pressable
          style={styles.fill}
          accessible={false}
          tabIndex={-1}
          aria-hidden
          onPress={isThere ? onClose : undefined}
        />
      </Animated.View>
      <Animated.View
        {...swipe.panHandlers}
        pointerEvents={isThere ? 'auto' : 'none'}
        role="dialog"
        aria-modal
        aria-label={label}
        style={[
          styles.panel,
          { width, paddingTop: insets.top, paddingBottom: insets.bottom, transform: [{ translateX }] },
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  layer: { zIndex: 10, overflow: 'hidden' },
  hidden: { display: 'none' },
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  panel: { position: 'absolute', top: 0, right: 0, bottom: 0, backgroundColor: theme.white },
});
