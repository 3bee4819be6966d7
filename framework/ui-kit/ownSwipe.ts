import type { View } from 'react-native';

/** On a phone a swipe is nobody else's. */
export const ownSwipe = (_view: View | null) => {};
