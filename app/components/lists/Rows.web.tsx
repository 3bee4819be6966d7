import { ScrollView } from 'framework/ui-kit/scrolling';
import { memo, type ReactElement, startTransition, useEffect, useRef, useState } from 'react';
import { type FlatListProps, Keyboard } from 'react-native';
import { useReturn } from '../page/useReturn';

interface RowsProps<Row> extends FlatListProps<Row> {
  data: readonly Row[];
  renderItem: (info: { item: Row; index: number }) => ReactElement;
  keyExtractor: (row: Row, index: number) => string;
  initialNumToRender: number;
  ListHeaderComponent?: ReactElement;
  ListEmptyComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
}

/** So many rows more are drawn at a time. */
const STEP = 1;
/** So many rows are taken out together when they are far away. */
const GROUP = 10;
const FAR = 7_500;
/** A row's height before it has been in sight. */
const ROUGH_HEIGHT = 200;

/**
 * `FlatList` for browsers, where drawing rows while they scroll costs most of the time. They are drawn once,
 * a few at a time and between the frames, and the browser itself leaves out what is out of sight.
 */
export function Rows<Row>({
  data,
  renderItem,
  keyExtractor,
  initialNumToRender,
  ListHeaderComponent: header,
  ListEmptyComponent: empty,
  ListFooterComponent: footer,
  onContentSizeChange,
  keyboardDismissMode,
  ...scroll
}: RowsProps<Row>) {
  const [count, setCount] = useState(initialNumToRender);
  const missing = Math.max(data.length - count, 0);
  useEffect(() => {
    if (missing > 0) startTransition(() => setCount(count + STEP));
  }, [missing, count]);

  // A list that was hidden lets new rows push away those in sight until it has scrolled again.
  const list = useRef<ScrollView>(null);
  useReturn(() =>
    requestAnimationFrame(() => {
      const element: HTMLElement | undefined = list.current?.getScrollableNode();
      element?.scrollBy(0, 1);
      element?.scrollBy(0, -1);
    }),
  );

  const shown = Math.min(count, data.length);
  const groups = Array.from({ length: Math.ceil(shown / GROUP) }, (_, place) => place * GROUP);
  return (
    <ScrollView
      {...scroll}
      ref={list}
      // Browsers also scroll by themselves, say while a search field is opening: only a finger closes the keyboard.
      onTouchMove={keyboardDismissMode === 'on-drag' ? Keyboard.dismiss : undefined}
      onContentSizeChange={(width, height) => onContentSizeChange?.(width, height + missing * ROUGH_HEIGHT)}
    >
      {header}
      {shown === 0 && empty}
      {groups.map((from) => (
        <Group
          key={from}
          data={data}
          from={from}
          to={Math.min(from + GROUP, shown)}
          renderItem={renderItem}
          keyExtractor={keyExtractor}
        />
      ))}
      {missing === 0 && footer}
    </ScrollView>
  );
}

interface GroupProps<Row> extends Pick<RowsProps<Row>, 'data' | 'renderItem' | 'keyExtractor'> {
  from: number;
  to: number;
}

const Group = memo(function Group<Row>({ data, from, to, renderItem, keyExtractor }: GroupProps<Row>) {
  const place = useRef<HTMLDivElement>(null);
  /** Keeps the place of rows that are far away. */
  const [height, setHeight] = useState<number>();
  useEffect(() => {
    const follow = ([entry]: IntersectionObserverEntry[]) => {
      const { height = 0 } = entry?.boundingClientRect ?? {};
      // Without a height the whole screen is hidden, and will come back as it was.
      if (height) startTransition(() => setHeight(entry?.isIntersecting ? undefined : height));
    };
    const root = place.current?.parentElement?.parentElement;
    const watch = new IntersectionObserver(follow, { root, rootMargin: `${FAR}px 0px` });
    watch.observe(place.current!);
    return () => watch.disconnect();
  }, []);

  return (
    <div ref={place} style={{ height }}>
      {height === undefined &&
        data.slice(from, to).map((item, index) => (
          <div key={keyExtractor(item, from + index)} style={row}>
            {renderItem({ item, index: from + index })}
          </div>
        ))}
    </div>
  );
}) as <Row>(props: GroupProps<Row>) => ReactElement;

const row = { contentVisibility: 'auto', containIntrinsicHeight: `auto ${ROUGH_HEIGHT}px` } as const;
