/*
 * Draws a page's header as three columns: a left button, a title and a right part. The two outer
 * contents report their widths through `onLayout`, and the larger one becomes the minimum width of
 * both side columns. With equal sides, the title in between is centred on the bar and not merely
 * on the space left over.
 */
import { router } from 'app/router/router';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface PageNavBarProps {
  /** The title. */
  children?: ReactNode;
  /** Steps back when not given. */
  onLeftPress?: () => void;
  /** The left glyph; none for an empty name. */
  iconName?: string;
  /**
   * Stands after the glyph and belongs to the same button. A string gets the title's text style;
   * anything else is drawn as it is, and the button then has no label of its own.
   */
  leftContent?: ReactNode;
  rightContent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** The header of a page. Its title keeps to the middle whatever stands beside it. */
export function PageNavBar({
  children,
  onLeftPress = () => router.leave(),
  iconName = 'back',
  leftContent,
  rightContent,
  style,
  titleStyle,
}: PageNavBarProps) {
  const { top } = useSafeAreaInsets();
  const [left, setLeft] = useState(0);
  const [right, setRight] = useState(0);
  // With a left part 60 wide and a right part 90 wide, both columns get at least 90. Before
  // anything is measured both widths are 0 and `theme.touch` decides.
  const side = { minWidth: Math.max(left, right, theme.touch) };
  // Measures the content and not the column around it, so widening the column doesn't alter the
  // measurement and start another round. Rounding up keeps the column from being a fraction
  // narrower than its content: 60.2 becomes 61.
  const widthTo = (set: (width: number) => void) => (event: LayoutChangeEvent) =>
    set(Math.ceil(event.nativeEvent.layout.width));

  // With neither glyph nor left content there is no button, yet the empty left column still
  // balances the right one.
  return (
    <View style={[styles.bar, { paddingTop: top }, style]}>
      <View style={[styles.side, side]}>
        {(iconName || leftContent) && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={leftContent ? undefined : '返回'}
            onPress={() => onLeftPress()}
            onLayout={widthTo(setLeft)}
            style={({ pressed }) => [styles.left, !iconName && styles.atEdge, pressed && styles.pressed]}
          >
            {iconName ? <Svg type={iconName} size={22} color={theme.color_text_secondary} /> : null}
            {typeof leftContent === 'string' ? <Text style={styles.title}>{leftContent}</Text> : leftContent}
          </Pressable>
        )}
      </View>
      <Text style={[styles.title, styles.centre, titleStyle]} numberOfLines={1} accessibilityRole="header">
        {children}
      </Text>
      <View style={[styles.side, styles.right, side]}>
        {rightContent ? (
          <View style={styles.rightContent} onLayout={widthTo(setRight)}>
            {rightContent}
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * `atEdge` must follow `left` in the style array: without a glyph it replaces the padding of 8, so
 * text starts in line with the page's content.
 */
const styles = createStyles({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: theme.header_bg_color },
  side: { flexDirection: 'row', alignItems: 'center', minHeight: theme.touch },
  left: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minWidth: theme.touch,
    height: theme.touch,
    paddingLeft: 8,
    paddingRight: 8,
  },
  atEdge: { paddingLeft: theme.padding },
  pressed: { opacity: 0.5 },
  centre: { flex: 1, paddingHorizontal: 8, textAlign: 'center', fontWeight: '600' },
  title: { fontSize: theme.header_title_size, lineHeight: 24, color: theme.color_text_primary },
  right: { justifyContent: 'flex-end' },
  rightContent: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: theme.touch,
    paddingRight: theme.padding,
  },
});
