import { HeaderBackground } from 'app/images/HeaderBackground';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { HomeHeader } from './HomeHeader';
import { dayText, shortName } from './homeTexts';
import { useToday } from './useToday';

interface WorkHomeProps {
  /** Who one works for. */
  name?: string;
  /** What the switch icon does, for screen readers; no icon without it. */
  switchLabel?: string;
  /** Told whether the icon or the name was pressed. */
  onPress?: (isIcon: boolean) => void;
  /** Stands under the date. */
  figures?: ReactNode;
  /** The menu. */
  children?: ReactNode;
}

const Day = () => <Text style={styles.day}>{dayText(useToday())}</Text>;

/** The first tab of a home: who one works for, the day, and what there is to do. */
export const WorkHome = ({ name, switchLabel, onPress, figures, children }: WorkHomeProps) => (
  <View style={styles.page}>
    <HeaderBackground />
    <HomeHeader
      isBare
      title={shortName(name)}
      iconName={switchLabel && 'antswap'}
      iconLabel={switchLabel}
      onPress={onPress}
    >
      <Day />
    </HomeHeader>
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false} bounces={false}>
      <View style={styles.figures}>{figures}</View>
      <View style={styles.menu}>{children}</View>
    </ScrollView>
  </View>
);

const styles = createStyles({
  page: { flex: 1 },
  day: {
    marginTop: -6,
    marginBottom: 8,
    paddingHorizontal: theme.padding,
    fontSize: 12,
    lineHeight: 18,
    color: theme.white,
  },
  content: { flexGrow: 1 },
  figures: { paddingHorizontal: theme.padding, paddingBottom: 16 },
  menu: { flexGrow: 1, padding: theme.padding, paddingBottom: 0, backgroundColor: theme.fill_grey },
});
