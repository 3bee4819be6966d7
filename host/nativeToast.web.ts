const SHOWN_MS = 2000;
const FADE_MS = 200;
const look =
  'position:fixed;left:50%;bottom:72px;transform:translateX(-50%);z-index:99999;width:max-content;max-width:90%;' +
  'box-sizing:border-box;padding:10px 16px;border-radius:8px;background:rgba(30,30,30,.88);color:#fff;font-size:14px;' +
  `line-height:20px;text-align:center;white-space:pre-wrap;pointer-events:none;transition:opacity ${FADE_MS}ms`;

let element: HTMLElement | undefined;
let timer = 0;

export function showNativeToast(text: string) {
  if (!element) {
    element = document.createElement('div');
    element.setAttribute('role', 'status');
    element.style.cssText = look;
    document.body.append(element);
  }
  const toast = element;
  toast.textContent = text;
  toast.style.opacity = '1';
  clearTimeout(timer);
  timer = window.setTimeout(() => {
    toast.style.opacity = '0';
    timer = window.setTimeout(() => {
      toast.textContent = '';
    }, FADE_MS);
  }, SHOWN_MS);
}
