import { BackHandler } from 'react-native';

/**
 * Makes the browser's back button the phone's: each step back asks the handlers, newest first. The steps are
 * history entries that lie ready in front of the page's own. They are laid down while the user touches the page,
 * because browsers pass over entries that a page adds by itself.
 */
type Handler = () => boolean | null | undefined;

/** More than anybody steps back without touching the page. */
const STEPS = 12;

const handlers: Handler[] = [];
const place = () => (typeof history.state === 'number' ? history.state : 0);
let current = place();
let leaving = false;

Object.assign(BackHandler, {
  addEventListener(_event: 'hardwareBackPress', handler: Handler) {
    handlers.push(handler);
    return {
      remove() {
        const index = handlers.indexOf(handler);
        if (index >= 0) handlers.splice(index, 1);
      },
    };
  },
  exitApp() {
    leaving = current > 0;
    history.go(-current || -1);
  },
});

function layDown() {
  while (current < STEPS) {
    current += 1;
    history.pushState(current, '');
  }
}

window.addEventListener('popstate', () => {
  const isBack = place() < current;
  current = place();
  if (leaving) {
    leaving = false;
    history.back();
  } else if (isBack) {
    [...handlers].reverse().some((handler) => handler());
  }
});

layDown();
for (const touch of ['pointerup', 'keydown']) window.addEventListener(touch, layDown, true);
