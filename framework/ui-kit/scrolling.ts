import type { FlatList, ScrollView, View } from 'react-native';

/** For every scrolling page with text fields: the field that is typed in stays above an iPhone's keyboard. */
export const typedIn = {
  automaticallyAdjustKeyboardInsets: true,
  keyboardShouldPersistTaps: 'handled',
} as const;

type Scrolling = Pick<ScrollView | FlatList, 'getScrollResponder'>;

/** Tells where in what scrolls the view stands. */
export function measureInScroll(
  scrolling: Scrolling | null,
  view: View | null,
  tell: (place: { x: number; y: number; width: number }) => void,
) {
  // The types lack it.
  const inner = scrolling?.getScrollResponder() as { getInnerViewRef(): View | null } | null | undefined;
  const content = inner?.getInnerViewRef();
  if (content) view?.measureLayout(content, (x, y, width) => tell({ x, y, width }));
}
