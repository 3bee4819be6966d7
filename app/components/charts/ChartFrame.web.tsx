/*
 * Posts `text` into an iframe when it changes and again once the page has loaded, as an earlier
 * message may find no listener there. Answers come back through a listener on the window.
 */
import { useEffect, useRef } from 'react';
import type { ChartFrameProps } from './ChartFrame';

/** The chart page in a frame of its own origin, out of reach of the app's page. */
export function ChartFrame({ text, onMessage }: ChartFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // Without `allow-same-origin` the sandboxed page has an opaque origin that can't be named as a
  // target, hence `'*'`.
  const post = () => frame.current?.contentWindow?.postMessage(text, '*');
  useEffect(post, [text]);

  // Lets the listener, added once, call the newest `onMessage`.
  const latest = useRef(onMessage);
  latest.current = onMessage;
  useEffect(() => {
    const hear = ({ source, data }: MessageEvent) => {
      // The window hears messages from other senders too.
      if (source && source === frame.current?.contentWindow) latest.current(data);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  return (
    <iframe
      ref={frame}
      title="图表"
      aria-hidden
      tabIndex={-1}
      src="/web/WebChart/index.html"
      sandbox="allow-scripts"
      onLoad={post}
      style={{ display: 'block', width: '100%', height: '100%', border: 0 }}
    />
  );
}
