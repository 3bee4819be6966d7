/*
 * Wraps a screen so that a loading mark lies over it while `useLoading` reports work. The wrapper
 * fills its parent, which gives the mark the whole screen to centre itself in.
 */
import { useLoading } from 'app/state/loading';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingMark } from './LoadingMark';

/** Marks a screen as loading while any effect runs. */
export function withLoading<Props extends object>(Screen: ComponentType<Props>) {
  // Each call makes a new component type, so wrap a screen once, outside of rendering; otherwise
  // React would remount it and its state would be lost.
  return function LoadingScreen(props: Props) {
    return (
      <View style={styles.screen}>
        <Screen {...props} />
        <AnyLoading />
      </View>
    );
  };
}

/**
 * Reads the loading state in a component of its own, so a change redraws the mark and not the
 * screen beside it.
 */
const AnyLoading = () => <LoadingMark visible={useLoading()} />;

const styles = StyleSheet.create({ screen: { flex: 1 } });
