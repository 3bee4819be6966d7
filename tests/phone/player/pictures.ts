/*
 * Answers each image view with the three load events of a picture, once per view and address.
 */
import type { Bridge } from './bridge';
import type { Screen } from './screen';
import type { Timers } from './timers';

/** Every picture arrives, and shows nothing. */
export function showPictures(bridge: Bridge, screen: Screen, timers: Timers) {
  const shown = new Map<number, string>();
  screen.watch((view) => {
    const uri = view.name === 'RCTImageView' && [view.props.source].flat()[0]?.uri;
    // Watchers hear of a view again after every layout, so just a changed address loads anew.
    if (!uri || shown.get(view.tag) === uri) return;
    shown.set(view.tag, uri);
    const source = { uri, width: 100, height: 100 };
    for (const event of ['topLoadStart', 'topLoad', 'topLoadEnd'])
      timers.setTimeout(() => bridge.send(view, event, { source }));
  });
}
