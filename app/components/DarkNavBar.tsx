/*
 * Wraps `PageNavBar` and draws the left icon itself, in white, within `leftContent` instead of
 * through the bar's own `iconName`. The other props are spread first so that these overrides win,
 * while the caller's `style` and `titleStyle` stand last in their arrays and win over the
 * defaults.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { theme } from 'framework/ui-kit/theme';
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { PageNavBar } from './page/PageNavBar';

/** A page's header in white on the brand's gold. */
export const DarkNavBar = ({
  iconName = 'back',
  leftContent,
  style,
  titleStyle,
  ...bar
}: ComponentProps<typeof PageNavBar>) => (
  <PageNavBar
    {...bar}
    iconName=""
    leftContent={
      (iconName || leftContent) && (
        <>
          {iconName && (
            <View accessibilityLabel="返回">
              <Svg type={iconName} size={22} color={theme.white} />
            </View>
          )}
          {typeof leftContent === 'string' ? <Text style={white}>{leftContent}</Text> : leftContent}
        </>
      )
    }
    style={[{ backgroundColor: theme.brand_primary }, style]}
    titleStyle={[white, titleStyle]}
  />
);

/**
 * Colours the title and a `leftContent` given as a string; an element keeps its own style.
 */
const white = { color: theme.white, fontSize: theme.header_title_size };
