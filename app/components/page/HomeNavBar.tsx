/*
 * Lays out one row under the status bar: an optional icon, a title that gives way when space is
 * short, and a right part that takes up what is left. The icon and the title share one callback,
 * which gets `true` from the icon and `false` from the title. It draws no background, so the white
 * text relies on what the owner puts behind it.
 */
import { IconButton } from 'framework/ui-kit/IconButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface HomeNavBarProps {
  /**
   * No icon is drawn when this is missing or empty. Without `iconLabel`, 'back' is read out as 返回
   * and every other name as 切换.
   */
  iconName?: string;
  /** What the icon does, for screen readers. */
  iconLabel?: string;
  /** The large title. */
  leftContent: string;
  /** Told whether the icon or the title was pressed. */
  onLeftPress?: (isIcon: boolean) => void;
  rightContent?: ReactNode;
  /**
   * Applied last, so it can override the bar's own values, the top inset included.
   */
  style?: StyleProp<ViewStyle>;
}

/** The header of a home: white on the picture behind it. */
export function HomeNavBar({
  iconName,
  iconLabel,
  leftContent,
  onLeftPress,
  rightContent,
  style,
}: HomeNavBarProps) {
  const { top } = useSafeAreaInsets();
  // Without `onLeftPress` the title is disabled and announced as a header instead of a button.
  return (
    <View style={[styles.bar, { paddingTop: top }, style]}>
      {iconName && (
        <IconButton
          icon={iconName}
          label={iconLabel ?? (iconName === 'back' ? '返回' : '切换')}
          color={theme.white}
          onPress={() => onLeftPress?.(true)}
          style={styles.icon}
        />
      )}
      <Pressable
        accessibilityRole={onLeftPress ? 'button' : 'header'}
        disabled={!onLeftPress}
        onPress={() => onLeftPress?.(false)}
        style={({ pressed }) => [styles.title, pressed && styles.pressed]}
      >
        <Text style={styles.text} numberOfLines={1}>
          {leftContent}
        </Text>
      </Pressable>
      <View style={styles.right}>{rightContent}</View>
    </View>
  );
}

/**
 * The icon's negative margin cancels the bar's padding, so its box starts at the screen's edge.
 * Only `title` may shrink: a long one is cut to one line while the right content keeps its width.
 * `right` is drawn even when empty.
 */
const styles = createStyles({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: theme.padding },
  icon: { marginLeft: -theme.padding },
  title: { flexShrink: 1, height: theme.touch, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: theme.white },
  right: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: theme.touch,
    paddingLeft: theme.padding,
  },
});
