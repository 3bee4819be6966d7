/*
 * Lays out an optional icon, the title and optional right-hand content in one row, with the
 * children below on the same background. Icon and title share one `onPress`, which learns from its
 * flag which of them was pressed.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface HomeHeaderProps {
  title: string;
  iconName?: string;
  /**
   * The icon has no text, so this is what a screen reader says for it.
   */
  iconLabel?: string;
  /** A press on the icon or on the title. */
  onPress?: (isIcon: boolean) => void;
  rightContent?: ReactNode;
  /** Stands under the title, on the same picture. */
  children?: ReactNode;
}

/** The top of a home: a large title on the app's picture. */
export function HomeHeader({ title, iconName, iconLabel, onPress, rightContent, children }: HomeHeaderProps) {
  // The inset pads the header and not the bar, so the background reaches up behind the status bar
  // while the title starts below it.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.bar}>
        {iconName && (
          <Pressable
            style={styles.icon}
            accessibilityRole="button"
            accessibilityLabel={iconLabel}
            onPress={() => onPress?.(true)}
          >
            <Svg type={iconName} size={20} color={theme.white} />
          </Pressable>
        )}
        <Text
          style={styles.title}
          numberOfLines={1}
          accessibilityRole="header"
          onPress={onPress && (() => onPress(false))}
        >
          {title}
        </Text>
        {rightContent}
      </View>
      {children}
    </View>
  );
}

/**
 * The icon's negative margin cancels the bar's padding, so its touch area starts at the screen's
 * edge. `flex: 1` lets the title take the remaining width and pushes the right-hand content to the
 * far side.
 */
const styles = createStyles({
  header: { backgroundColor: theme.brand_primary },
  bar: { minHeight: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: theme.padding },
  icon: {
    width: theme.touch,
    height: theme.touch,
    marginLeft: -theme.padding,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { flex: 1, fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: theme.white },
});
