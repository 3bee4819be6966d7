import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { container, GUARD_MS, onStep } from './router';

/**
 * Takes the second tap of a double tap that has changed the screen: it was not meant for what shows now, nor for a dialog that
 * the new screen has opened already.
 */
export function TapShield() {
  const [up, setUp] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const raise = () => {
      setUp(true);
      clearTimeout(timer);
      timer = setTimeout(() => setUp(false), GUARD_MS);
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
