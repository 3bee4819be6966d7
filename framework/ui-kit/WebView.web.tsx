/*
 * Writes the page into the iframe's own document, then keeps the frame as high as that document's
 * body. Each measured height goes into state and from there into the frame's style, with
 * `minHeight` as the floor.
 */
import { useEffect, useRef, useState } from 'react';
import { htmlPage, openLink } from './htmlPage';
import type { WebViewProps } from './WebView';

/** HTML from the backend, as high as its content. Its frame runs no scripts, so it can't reach the app. */
export function WebView({ html, baseUrl, minHeight = 150 }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const page = frame.current?.contentDocument;
    if (!page) return;
    page.open();
    page.write(htmlPage(html, baseUrl));
    page.close();
    page.onclick = (event) => {
      const link = (event.target as Element).closest('a, area');
      if (!link) return;
      event.preventDefault();
      // The attribute as written, not the resolved `href`: a relative one such as "detail/5" has
      // no scheme, so `openLink` leaves it unopened.
      openLink(link.getAttribute('href') ?? '');
    };
    const size = new ResizeObserver(() => setHeight(Math.ceil(page.body.getBoundingClientRect().height)));
    size.observe(page.body);
    return () => size.disconnect();
  }, [html, baseUrl]);

  return (
    <iframe
      ref={frame}
      title="图文内容"
      sandbox="allow-same-origin"
      style={{ display: 'block', width: '100%', height: Math.max(height, minHeight), border: 0 }}
    />
  );
}
