import { type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

interface Layer {
  key: number;
  content: ReactNode;
}

let layers: readonly Layer[] = [];
let lastKey = 0;
let changed = () => {};

function put(next: readonly Layer[]) {
  layers = next;
  changed();
}

/** Draws its children over the whole app, above whatever was opened before. They see the app's contexts only. */
export function Portal({ children }: { children: ReactNode }) {
  const [key] = useState(() => ++lastKey);
  useLayoutEffect(() => {
    const isOpen = layers.some((layer) => layer.key === key);
    const mine = { key, content: children };
    put(isOpen ? layers.map((layer) => (layer.key === key ? mine : layer)) : [...layers, mine]);
  }, [key, children]);
  useLayoutEffect(() => () => Portal.remove(key), [key]);
  return null;
}

/** For what belongs to no screen: it stays until it is removed by the key. */
Portal.add = (content: ReactNode) => {
  const key = ++lastKey;
  put([...layers, { key, content }]);
  return key;
};

Portal.remove = (key: number) => put(layers.filter((layer) => layer.key !== key));

const subscribe = (listener: () => void) => {
  changed = listener;
  return () => {
    changed = () => {};
  };
};

/** Stands once, at the end of the app. */
export const PortalHost = () =>
  useSyncExternalStore(subscribe, () => layers).map(({ key, content }) => (
    <View key={key} pointerEvents="box-none" style={[StyleSheet.absoluteFill, styles.layer]}>
      {content}
    </View>
  ));

const styles = StyleSheet.create({ layer: { zIndex: 1000 } });
