import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { container } from './router';

const SHIELD_MS = 200;
const top = () => container.getRootState()?.routes.at(-1)?.key;

/** Takes the second tap of a double tap that has changed the screen: it was not meant for what shows now. */
export function TapShield() {
  const [up, setUp] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let last = top();
    const stop = container.addListener('state', () => {
      // A tab bar stays where it is.
      if (top() === last) return;
      last = top();
      setUp(true);
      clearTimeout(timer);
      timer = setTimeout(() => setUp(false), SHIELD_MS);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);
  return up ? <View style={StyleSheet.absoluteFill} /> : null;
}
