import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { container, onStep, SLIDE_MS } from './router';

/**
 * Takes the taps while one screen gives way to another: the second one of a double tap was not meant for what comes,
 * nor for a dialog that it has opened already.
 */
export function TapShield() {
  const [up, setUp] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const raise = () => {
      setUp(true);
      clearTimeout(timer);
      timer = setTimeout(() => setUp(false), SLIDE_MS);
    };
    onStep(raise);
    const stop = container.addListener('state', raise);
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);
  return up ? <View style={[StyleSheet.absoluteFill, styles.shield]} /> : null;
}

/** Above the dialogs. */
const styles = StyleSheet.create({ shield: { zIndex: 1001 } });
