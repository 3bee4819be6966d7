import { Button } from 'framework/ui-kit/Button';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { loadedScreen, loadScreen } from './loadScreen';

/** Draws the screen of a route, after its code has arrived. */
export function Screen({ name, params }: { name: string; params?: object }) {
  const [, redraw] = useState(0);
  const [failed, setFailed] = useState(false);
  const module = loadedScreen(name);

  useEffect(() => {
    if (module || failed) return;
    let left = false;
    loadScreen(name).then(
      () => !left && redraw((count) => count + 1),
      () => !left && setFailed(true),
    );
    return () => {
      left = true;
    };
  }, [module, failed, name]);

  if (module) return <module.default params={params ?? {}} />;
  return (
    <View style={styles.wait}>
      {failed ? (
        <>
          <Text style={styles.text}>页面没有打开，请检查网络</Text>
          <Button onPress={() => setFailed(false)}>重试</Button>
        </>
      ) : (
        <ActivityIndicator color={theme.brand_primary} />
      )}
    </View>
  );
}

const styles = createStyles({
  wait: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: theme.fill_grey,
  },
  text: { fontSize: 14, color: theme.color_text_secondary },
});
