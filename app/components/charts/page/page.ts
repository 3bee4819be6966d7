import { BarChart, LineChart, PieChart } from 'echarts/charts';
import { GridComponent, TooltipComponent } from 'echarts/components';
import { init, use } from 'echarts/core';
import { SVGRenderer } from 'echarts/renderers';
import { parseOption } from './formatters';

/** The page that draws the app's charts: options come in as messages, taps go out as messages. */
declare global {
  interface Window {
    /** The phone's way back to the app. */
    ReactNativeWebView?: { postMessage(text: string): void };
  }
}

use([LineChart, BarChart, PieChart, GridComponent, TooltipComponent, SVGRenderer]);
// The tip is a quiet strip above the plot.
const look = { tooltip: { borderWidth: 0, shadowBlur: 0, shadowOffsetX: 0, shadowOffsetY: 0 } };
const place = document.getElementById('main') as HTMLElement;
const chart = init(place, look, { renderer: 'svg' });

function draw(event: Event) {
  const { data } = event as MessageEvent;
  if (typeof data !== 'string') return;
  const { openAt, ...option } = parseOption(data);
  opened = Number(openAt ?? 0);
  chart.setOption(option, true);
  showTip();
}

let opened = 0;
const showTip = () => chart.dispatchAction({ type: 'showTip', seriesIndex: 0, dataIndex: opened });

function tell(message: object) {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else window.parent.postMessage(text, '*');
}

chart.on('click', ({ name, value, dataIndex }) =>
  tell({ type: 'select', payload: { name, value, index: dataIndex } }),
);
// Android hands the app's messages to the document, everybody else to the window.
window.addEventListener('message', draw);
document.addEventListener('message', draw);
new ResizeObserver(() => {
  chart.resize();
  // The page may run before it has a size, and then all the plot's places lie in one.
  showTip();
}).observe(place);
