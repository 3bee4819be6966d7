/** A series at the pointed place, as the chart library describes it. */
interface TipItem {
  /** The library's own HTML: a dot in the series' colour. */
  marker: string;
  seriesName: string;
  value: unknown;
  axisValueLabel?: string;
}

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
const plain = (text: unknown) => String(text ?? '-').replace(/[&<>"']/g, (sign) => entities[sign]!);

/** The tip's HTML. Names come from the backend and stay text. */
const axisTip = (unit: string, marginBottom: number) => (items: TipItem[]) => {
  const lines = items.map(
    ({ marker, seriesName, value }) =>
      `<div>${marker}${plain(seriesName)}:<span style="margin-left:8px;color:#1e1e1e">${plain(value)}${unit}</span></div>`,
  );
  return (
    `<div style="display:flex;justify-content:space-between;margin-bottom:${marginBottom}px">` +
    `<div style="padding-left:12px;font-size:12px;color:#666">${lines.join('')}</div>` +
    `<div style="padding-right:24px;color:#6b6b6b">${plain(items[0]?.axisValueLabel?.replaceAll('\n', '') || '-')}</div></div>`
  );
};

const formatters: Record<string, unknown> = {
  axisTipWan: axisTip('万', 0),
  axisTip: axisTip('', 10),
  allLabels: () => true,
};

/** An option arrives as JSON, with the names of formatters where the library takes functions. */
export const parseOption = (text: string): Record<string, unknown> =>
  JSON.parse(text, (field, value) => {
    const named = (field === 'formatter' || field === 'interval') && Object.hasOwn(formatters, value);
    return named ? formatters[value] : value;
  });
