import { Linking } from 'react-native';

/**
 * A page around HTML from the backend: pictures and styles show, nothing in it runs or loads. Addresses without a host
 * begin at `baseUrl`.
 */
export const htmlPage = (html: string, baseUrl = '') => `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy"
  content="default-src 'none'; img-src * data: blob:; media-src *; font-src * data:; style-src * 'unsafe-inline'">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
${baseUrl && `<base href="${baseUrl.replaceAll('"', '&quot;')}">`}
<style>
  html, body { margin: 0; padding: 0; }
  html { overflow: hidden; }
  /* What is wider than the phone, a table for example, scrolls sideways. */
  body { display: flow-root; overflow: auto hidden; font: 14px/1.6 system-ui, sans-serif; color: #1e1e1e; overflow-wrap: anywhere; }
  img { display: block; width: 100%; height: auto; }
</style>
</head>
<body>${html}</body>
</html>`;

/** Links leave the app; anything that is no address, number or mail stays unopened. */
export function openLink(url: string) {
  if (/^(https?|tel|mailto):/i.test(url)) Linking.openURL(url);
}
