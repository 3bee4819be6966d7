/**
 * Shows texts in a single element, which is made at the first call and used again. Each call
 * replaces the text, places it by the last press and starts the time anew.
 */
const SHOWN_MS = 2000;
const FADE_MS = 200;
const look =
  'position:fixed;left:50%;transform:translateX(-50%);z-index:99999;width:max-content;max-width:90%;' +
  'box-sizing:border-box;padding:10px 16px;border-radius:8px;background:rgba(30,30,30,.88);color:#fff;font-size:14px;' +
  `line-height:20px;text-align:center;white-space:pre-wrap;pointer-events:none;transition:opacity ${FADE_MS}ms`;

/** Where the user was busy last. */
let touched = 0;
// Listens in the capture phase, so presses count even if an element below stops them.
window.addEventListener(
  'pointerdown',
  ({ clientY }) => {
    touched = clientY;
  },
  true,
);

/** Over the page's header, or near the page's end when the user is busy up there. */
function place(toast: HTMLElement) {
  // In a window 800 high, a press at 150 sends the toast to the bottom, as does having had no
  // press yet.
  const isBusyAbove = touched < window.innerHeight / 4;
  toast.style.top = isBusyAbove ? '' : '8px';
  toast.style.bottom = isBusyAbove ? '72px' : '';
}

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
  place(toast);
  toast.style.opacity = '1';
  // `timer` holds either the fade or the emptying, so neither can hit a newer text.
  clearTimeout(timer);
  timer = window.setTimeout(() => {
    toast.style.opacity = '0';
    timer = window.setTimeout(() => {
      toast.textContent = '';
    }, FADE_MS);
  }, SHOWN_MS);
}
