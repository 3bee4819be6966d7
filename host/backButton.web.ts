import { BackHandler } from 'react-native';

/**
 * Makes the browser's back button the phone's: one history entry lies in front of the page's own,
 * and each step back to the latter asks the handlers, newest first, and puts the entry back.
 */
type Handler = () => boolean | null | undefined;

const handlers: Handler[] = [];
const guard = () => history.pushState('app', '');

Object.assign(BackHandler, {
  addEventListener(_event: 'hardwareBackPress', handler: Handler) {
    handlers.push(handler);
    return {
      remove() {
        const place = handlers.indexOf(handler);
        if (place >= 0) handlers.splice(place, 1);
      },
    };
  },
  exitApp() {
    window.removeEventListener('popstate', onBack);
    history.go(-1);
  },
});

function onBack() {
  guard();
  [...handlers].reverse().some((handler) => handler());
}

if (history.state !== 'app') guard();
window.addEventListener('popstate', onBack);
