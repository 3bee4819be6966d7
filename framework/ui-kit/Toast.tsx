import { isWeb } from 'framework/core/platform';
import { showNativeToast } from 'host/nativeToast';
import { type ReactNode, useEffect, useRef } from 'react';
import { ActivityIndicator, Animated, Platform, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { GlyphName } from './icons';
import { Portal } from './Portal';
import { Svg } from './Svg';
import { createStyles } from './styles';
import { theme } from './theme';

const DEFAULT_SECONDS = 2;

/** What shows: one message, the newest, and one spinner. */
let message = 0;
let spinner = 0;

/** What is to follow a message always happens. */
function showMessage(text: string, seconds: number, onClose?: () => void, icon?: GlyphName) {
  if (isWeb) {
    // In a browser both kinds of toast stand in one place: the newer takes it.
    showNativeToast(text);
    setTimeout(() => onClose?.(), seconds * 1000);
    return;
  }
  Portal.remove(message);
  const mine = Portal.add(<Message text={text} icon={icon} />);
  message = mine;
  setTimeout(() => {
    Portal.remove(mine);
    onClose?.();
  }, seconds * 1000);
}

export const Toast = {
  /** A short message in the phone's own toast. It lies over a loading toast and outlives its end. */
  info(text: string) {
    if (!text) return;
    // Android shows its own one after another: the newest would come seconds late.
    if (Platform.OS === 'android') showMessage(text, DEFAULT_SECONDS);
    else showNativeToast(text);
  },
  /** A message after which something happens. */
  message(text: string, seconds = DEFAULT_SECONDS, onClose?: () => void) {
    showMessage(text, seconds, onClose);
  },
  success(text: string, seconds = DEFAULT_SECONDS) {
    showMessage(text, seconds, undefined, 'check');
  },
  fail(text: string, seconds = DEFAULT_SECONDS) {
    showMessage(text, seconds, undefined, 'close');
  },
  /** The phone has no connection. */
  offline(text: string, seconds = DEFAULT_SECONDS) {
    showMessage(text, seconds, undefined, 'korlo_info');
  },
  /** Stays until `hide`. The page below can be used and left. */
  loading(text = '加载中') {
    Toast.hide();
    spinner = Portal.add(<Spinner text={text} />);
  },
  /** Ends the loading toast. */
  hide() {
    Portal.remove(spinner);
  },
};

function Box({ children }: { children: ReactNode }) {
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 200, useNativeDriver: Platform.OS !== 'web' }).start();
  }, []);
  return <Animated.View style={[styles.box, { opacity }]}>{children}</Animated.View>;
}

/** A message lies over the page's header: what the user is busy with stays in sight. */
function Message({ text, icon }: { text: string; icon?: GlyphName }) {
  const { top } = useSafeAreaInsets();
  return (
    <View accessibilityLiveRegion="polite" style={[styles.message, { top: top + 8 }]}>
      <Box>
        <View style={styles.line}>
          {icon && <Svg type={icon} size={18} color={theme.white} />}
          <Text style={styles.text}>{text}</Text>
        </View>
      </Box>
    </View>
  );
}

const Spinner = ({ text }: { text: string }) => (
  <View style={styles.spinner}>
    <Box>
      <View style={styles.stack}>
        <ActivityIndicator color={theme.white} size="large" />
        <Text style={styles.text}>{text}</Text>
      </View>
    </Box>
  </View>
);

/** Looks like the phone's own toast. */
const styles = createStyles({
  message: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  box: { minWidth: 100, maxWidth: '80%', borderRadius: 8, backgroundColor: 'rgba(30, 30, 30, 0.88)' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  stack: { alignItems: 'center', gap: 8, padding: 16 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, textAlign: 'center', color: theme.white },
});
