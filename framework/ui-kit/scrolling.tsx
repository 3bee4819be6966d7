import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  type FlatListProps,
  type LayoutChangeEvent,
  FlatList as PlainFlatList,
  ScrollView as PlainScrollView,
  Platform,
  type ScrollViewProps,
  TextInput,
  type View,
} from 'react-native';

export type ScrollView = PlainScrollView;
// biome-ignore lint/suspicious/noExplicitAny: as React Native has it
export type FlatList<Row = any> = PlainFlatList<Row>;

interface Scrolling {
  getScrollResponder(): unknown;
}

/** What the types lack. */
interface Scroller extends Pick<ScrollView, 'scrollTo'> {
  getInnerViewRef(): View | null;
  getNativeScrollRef(): View | null;
}
const scrollerOf = (scrolling: Scrolling | null) =>
  scrolling?.getScrollResponder() as Scroller | null | undefined;

/** Tells where in what scrolls the view stands. */
export function measureInScroll(
  scrolling: Scrolling | null,
  view: Pick<View, 'measureLayout'> | null,
  tell: (place: { x: number; y: number; width: number; height: number }) => void,
) {
  const content = scrollerOf(scrolling)?.getInnerViewRef();
  if (content) view?.measureLayout(content, (x, y, width, height) => tell({ x, y, width, height }));
}

/** Below the field that is typed in. */
const MARGIN = 12;

/** An iPhone leaves the field that is typed in where it is when the keyboard takes its place. */
function showTypedIn(scrolling: Scrolling | null) {
  const field = TextInput.State.currentlyFocusedInput();
  measureInScroll(scrolling, field, ({ y, height }) =>
    field.measureInWindow((_x, fieldTop) =>
      scrollerOf(scrolling)
        ?.getNativeScrollRef()
        ?.measureInWindow((_x, top, _width, room) => {
          const isHidden = fieldTop + height > top + room;
          if (isHidden) scrollerOf(scrolling)?.scrollTo({ y: Math.min(y, y + height + MARGIN - room) });
        }),
    ),
  );
}

/** What all that scrolls has in common. */
function useScrolling<Kind extends Scrolling>(
  ref: Ref<Kind> | undefined,
  onLayout?: (event: LayoutChangeEvent) => void,
) {
  const own = useRef<Kind>(null);
  useImperativeHandle(ref, () => own.current as Kind);
  return {
    ref: own,
    // A tap counts though the keyboard is up.
    keyboardShouldPersistTaps: 'handled',
    onLayout:
      Platform.OS === 'ios'
        ? (event: LayoutChangeEvent) => {
            onLayout?.(event);
            showTypedIn(own.current);
          }
        : onLayout,
  } as const;
}

export const ScrollView = ({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <PlainScrollView {...props} {...useScrolling(ref, props.onLayout)} />
);

export const FlatList = <Row,>({ ref, ...props }: FlatListProps<Row> & { ref?: Ref<FlatList<Row>> }) => (
  <PlainFlatList {...props} {...useScrolling(ref, props.onLayout)} />
);
