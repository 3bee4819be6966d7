/*
 * Draws a row of text tabs and an underline that follows the selected one. The selected tab is
 * measured inside the strip, the result is kept as `place`, and `place` drives both the underline
 * and the scrolling of the strip. Measuring is repeated when the selection changes and when the
 * strip or a tab is laid out, because either can move the text.
 */
import { measureInScroll, ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles, rem } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Pressable, type StyleProp, Text, type View, type ViewStyle } from 'react-native';

const SLIDE_MS = 300;
/** Between a tab's edge and its text. */
const INSET = rem(12);

interface ScrollTab {
  title?: string;
  key?: string;
  name?: string;
}

export interface ScrollTabsProps {
  /** A tab reads its title, else its key, else its name. */
  tabs: readonly ScrollTab[];
  /** Without it the strip starts with the first tab and follows the taps. */
  selectedIndex?: number;
  /**
   * Also called when the tab that is already selected is tapped.
   */
  onChange?: (index: number) => void;
  activeColor?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Where the selected tab's text lies in the strip, with `INSET` already taken off both sides.
 */
interface Place {
  x: number;
  width: number;
}

/** Text tabs over a line that slides to the chosen one. Tabs that find no room scroll. */
export function ScrollTabs({
  tabs,
  selectedIndex,
  onChange,
  activeColor = theme.brown,
  style,
}: ScrollTabsProps) {
  const [tapped, setTapped] = useState(0);
  // The caller's index wins over the tapped one, so with `selectedIndex` given a tap moves nothing
  // until the caller passes the new index.
  const selected = selectedIndex ?? tapped;
  const [place, setPlace] = useState<Place>();
  const strip = useRef<ScrollView>(null);
  const tab = useRef<View>(null);
  // If the inset is 12, a tab at x 100 that is 80 wide gives a place at 112 with a width of 56.
  const follow = () =>
    measureInScroll(strip.current, tab.current, ({ x, width }) =>
      setPlace({ x: x + INSET, width: width - 2 * INSET }),
    );
  // By the time layout effects run, the `tab` ref already points at the newly selected tab.
  useLayoutEffect(follow, [selected]);

  // Leaves up to 120 to the left of the text, so that earlier tabs stay in sight: x 300 scrolls to
  // 180, while x 80 would give -40 and is held at 0. A change of width alone doesn't scroll.
  useEffect(() => {
    if (place) strip.current?.scrollTo({ x: Math.max(place.x - 120, 0), animated: true });
  }, [place?.x]);

  const choose = (index: number) => {
    setTapped(index);
    onChange?.(index);
  };

  return (
    <ScrollView
      ref={strip}
      onLayout={follow}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, style]}
      contentContainerStyle={styles.tabs}
      accessibilityRole="tablist"
    >
      {tabs.map(({ title, key, name }, index) => (
        <Pressable
          key={index}
          ref={index === selected ? tab : undefined}
          accessibilityRole="tab"
          aria-selected={index === selected}
          onPress={() => choose(index)}
          onLayout={follow}
          style={styles.tab}
        >
          <Text
            style={[styles.text, { color: index === selected ? activeColor : theme.color_text_secondary }]}
          >
            {title || key || name}
          </Text>
        </Pressable>
      ))}
      {place && <Underline {...place} color={theme.brand_primary} />}
    </ScrollView>
  );
}

/** As wide as the tab's text. It appears in its place and slides from then on. */
function Underline({ x, width, color }: Place & { color: string }) {
  // The first place is only the starting value; later ones reach the line through the effect
  // below, which is why it slides instead of jumping.
  const left = useRef(new Animated.Value(x)).current;
  const length = useRef(new Animated.Value(width)).current;
  useEffect(() => {
    const to = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: SLIDE_MS, useNativeDriver: false });
    // Position and width run together over the same time, without the native driver, which can't
    // animate layout properties such as `left` and `width`.
    const slide = Animated.parallel([to(left, x), to(length, width)]);
    slide.start();
    // A new place stops the running slide, and the next one sets out from wherever the line has
    // got to.
    return () => slide.stop();
  }, [x, width]);
  return <Animated.View style={[styles.line, { left, width: length, backgroundColor: color }]} />;
}

const styles = createStyles({
  strip: { flexGrow: 0, flexShrink: 0, height: theme.touch },
  tabs: { flexGrow: 1, justifyContent: 'space-around', paddingHorizontal: theme.padding },
  tab: { justifyContent: 'center', paddingHorizontal: 12 },
  text: { fontSize: 14, lineHeight: 20 },
  line: { position: 'absolute', bottom: 2, height: 2, borderRadius: 2 },
});
