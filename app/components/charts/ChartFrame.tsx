import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';

export interface ChartFrameProps {
  /** Posted when the page has loaded and whenever it changes. */
  text: string;
  onMessage: (text: string) => void;
}

/** The chart page lies among the host's assets; see `scripts/build-charts.mts`. */
const page = `${Platform.OS === 'android' ? 'file:///android_asset/' : ''}web/WebChart/index.html`;

export function ChartFrame({ text, onMessage }: ChartFrameProps) {
  const view = useRef<WebView>(null);
  const post = () => view.current?.postMessage(text);
  useEffect(post, [text]);

  return (
    <WebView
      ref={view}
      source={{ uri: page }}
      originWhitelist={['*']}
      onLoadEnd={post}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onError={({ nativeEvent }) => console.warn(nativeEvent.description)}
      scalesPageToFit={false}
      scrollEnabled={false}
      style={{ width: '100%', backgroundColor: 'transparent' }}
    />
  );
}
