import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WebView as HostWebView, type WebViewMessageEvent } from 'react-native-webview';
import { htmlPage, openLink } from './htmlPage';
import { theme } from './theme';

export interface WebViewProps {
  /** The body's HTML. */
  html: string;
  /** Where the addresses in it begin that name no host. */
  baseUrl?: string;
  minHeight?: number;
}

/** The page's own scripts are locked out; this one comes from the app and tells the height. */
const tellHeight = `
  let last;
  const tell = () => {
    const height = Math.ceil(document.body.getBoundingClientRect().height);
    if (height !== last) window.ReactNativeWebView.postMessage(String(last = height));
  };
  new ResizeObserver(tell).observe(document.body);
  tell();
  true;
`;

/** HTML from the backend, as high as its content. */
export function WebView({ html, baseUrl, minHeight = 150 }: WebViewProps) {
  const [height, setHeight] = useState<number>();
  return (
    <View style={{ height: Math.max(height ?? 0, minHeight) }}>
      <HostWebView
        source={{ html: htmlPage(html, baseUrl) }}
        originWhitelist={['*']}
        injectedJavaScript={tellHeight}
        onMessage={({ nativeEvent }: WebViewMessageEvent) => setHeight(Number(nativeEvent.data) || 0)}
        onShouldStartLoadWithRequest={({ url }) => {
          openLink(url);
          return url.startsWith('about:');
        }}
        allowFileAccess={false}
        bounces={false}
        scrollEnabled={false}
        style={styles.page}
      />
      {height === undefined && (
        <ActivityIndicator
          accessibilityLabel="加载中"
          color={theme.brand_primary}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: theme.transparent } });
