import { Button } from 'framework/ui-kit/Button';
import { IconButton } from 'framework/ui-kit/IconButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Component, type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { loadedScreen, loadScreen } from './loadScreen';
import { router } from './router';

/** So long the code may take before the user is offered the way back. */
const PATIENCE_MS = 500;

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
      (failure) => {
        console.error(failure);
        if (!left) setFailed(true);
      },
    );
    return () => {
      left = true;
    };
  }, [module, failed, name]);

  if (module) {
    return (
      <CrashGuard>
        <module.default params={params ?? {}} />
      </CrashGuard>
    );
  }
  return failed ? <Notice text="页面没有打开，请检查网络" onRetry={() => setFailed(false)} /> : <Notice />;
}

/** A screen that can't be drawn takes no other screen with it. */
class CrashGuard extends Component<{ children: ReactNode }, { crashed: boolean }> {
  override state = { crashed: false };

  static getDerivedStateFromError() {
    return { crashed: true };
  }

  override render() {
    if (!this.state.crashed) return this.props.children;
    return <Notice text="页面无法显示" onRetry={() => this.setState({ crashed: false })} />;
  }
}

/** In place of the screen: why it isn't there, or that it loads. */
function Notice({ text, onRetry }: { text?: string; onRetry?: () => void }) {
  return (
    <View style={styles.page}>
      <WayBack />
      <View style={styles.wait}>
        {text ? (
          <>
            <Text style={styles.text}>{text}</Text>
            <Button onPress={onRetry}>重试</Button>
          </>
        ) : (
          <ActivityIndicator color={theme.brand_primary} />
        )}
      </View>
    </View>
  );
}

/** Stands where the screen's own arrow will. */
function WayBack() {
  const { top } = useSafeAreaInsets();
  const [shown, setShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setShown(router.canPop()), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      {shown && <IconButton icon="back" label="返回" size={22} onPress={() => router.leave()} />}
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  header: { flexDirection: 'row', minHeight: theme.touch },
  wait: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { fontSize: 14, color: theme.color_text_secondary },
});
