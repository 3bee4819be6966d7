/*
 * Shows a strip of tabs, marks the chosen one and reports a tap on another with its text and
 * index. The choice comes from the owner's index if there is one, else from the last tap. The
 * strip scrolls to its start or end by the half in which the choice lies, so a choice near either
 * end comes into sight without measuring segments.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { ScrollView } from './scrolling';
import { createStyles } from './styles';
import { theme } from './theme';

interface SegmentedControlProps {
  values: readonly string[];
  /** Without it the control starts with the first choice and follows the taps. */
  selectedIndex?: number;
  /**
   * Not called for a tap on the segment that is already chosen.
   */
  onValueChange?: (text: string, index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A row of choices, one of them chosen. Those that find no room scroll. */
export function SegmentedControl({ values, selectedIndex, onValueChange, style }: SegmentedControlProps) {
  const [tapped, setTapped] = useState(0);
  // An owner's index wins even when it is 0. Taps are still remembered beneath it but do not show,
  // so such an owner has to pass the new index for the choice to move.
  const selected = selectedIndex ?? tapped;
  const strip = useRef<ScrollView>(null);
  // With 5 values the limit is 2.5: index 3 counts as late, index 2 does not.
  const isLate = selected > values.length / 2;
  // Runs on mount and when the choice crosses the limit. Taps within one half leave the strip
  // where the user scrolled it.
  useEffect(() => {
    if (isLate) strip.current?.scrollToEnd();
    else strip.current?.scrollTo({ x: 0 });
  }, [isLate]);

  const choose = (index: number) => {
    setTapped(index);
    onValueChange?.(values[index] ?? '', index);
  };
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, style]}
      contentContainerStyle={styles.row}
      accessibilityRole="tablist"
    >
      {values.map((text, index) => {
        // Segments are told apart by index, not by text, so two equal texts can stand side by side
        // and only one is marked.
        const isSelected = index === selected;
        return (
          <Pressable
            key={index}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => !isSelected && choose(index)}
            style={styles.touch}
          >
            {({ pressed }) => (
              <View
                style={[
                  styles.segment,
                  index === 0 && styles.first,
                  index === values.length - 1 && styles.last,
                  isSelected && styles.selected,
                  pressed && styles.pressed,
                ]}
              >
                <Text style={[styles.text, isSelected && styles.selectedText]} numberOfLines={1}>
                  {text}
                </Text>
              </View>
            )}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * Growing rows and segments share out spare width when the choices are few; the strip itself keeps
 * its height in a column.
 */
const styles = createStyles({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: { flexGrow: 1 },
  // The finger's area is higher than the segment that is drawn.
  touch: { flexGrow: 1, height: theme.touch, justifyContent: 'center' },
  segment: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    backgroundColor: theme.white,
  },
  first: { borderTopLeftRadius: theme.radius, borderBottomLeftRadius: theme.radius },
  last: { borderTopRightRadius: theme.radius, borderBottomRightRadius: theme.radius },
  selected: { backgroundColor: theme.brand_primary },
  pressed: { opacity: 0.75 },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  selectedText: { color: theme.color_text_on_primary },
});
