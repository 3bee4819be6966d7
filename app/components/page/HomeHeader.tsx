import { HeaderBackground } from 'app/images/HeaderBackground';
import { useInHome } from 'app/router/back';
import { router } from 'app/router/router';
import { IconButton } from 'framework/ui-kit/IconButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TapArea } from '../TapArea';

interface HomeHeaderProps {
  title: string;
  iconName?: string;
  /** What the icon does, for screen readers. */
  iconLabel?: string;
  /** Told whether the icon or the title was pressed. */
  onPress?: (isIcon: boolean) => void;
  rightContent?: ReactNode;
  /** The picture lies under more than the header: its owner draws it. */
  isBare?: boolean;
  /** Stands under the title, on the same picture. */
  children?: ReactNode;
}

/** The top of a home: a large title on the app's picture. */
export function HomeHeader({
  title,
  iconName,
  iconLabel = '切换',
  onPress,
  rightContent,
  isBare,
  children,
}: HomeHeaderProps) {
  const { top } = useSafeAreaInsets();
  const isInHome = useInHome();
  return (
    <View>
      {!isBare && <HeaderBackground />}
      <View style={[styles.bar, { paddingTop: top }]}>
        {!iconName && !isInHome && (
          <IconButton
            icon="back"
            label="返回"
            color={theme.white}
            onPress={() => router.pop()}
            style={styles.icon}
          />
        )}
        {iconName && (
          <IconButton
            icon={iconName}
            label={iconLabel}
            color={theme.white}
            onPress={() => onPress?.(true)}
            style={styles.icon}
          />
        )}
        <TapArea onPress={onPress && (() => onPress(false))} style={styles.title}>
          <Text style={styles.text} numberOfLines={1} accessibilityRole={onPress ? undefined : 'header'}>
            {title}
          </Text>
        </TapArea>
        <View style={styles.right}>{rightContent}</View>
      </View>
      {children}
    </View>
  );
}

const styles = createStyles({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: theme.padding },
  icon: { marginLeft: -theme.padding },
  title: { flexShrink: 1, height: theme.touch, justifyContent: 'center' },
  text: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: theme.white },
  right: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: theme.touch,
    paddingLeft: theme.padding,
  },
});
