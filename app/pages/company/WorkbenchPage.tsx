/*
 * Lays out a workbench: a header with the dealer's short name and today's date, and below it a
 * scrolling list of tile groups. The page loads nothing itself; the caller hands in the groups and
 * the context, which reaches every section unchanged.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { HomeHeader } from '../../components/HomeHeader';
import { dayText, shortName } from '../../components/homeTexts';
import { router } from '../../router/router';
import type { WorkbenchGroup } from './groups';
import { type TileContext, WorkbenchSection } from './WorkbenchSection';

interface WorkbenchPageProps {
  /**
   * May be absent, in which case `shortName` is called with undefined.
   */
  dealerName?: string;
  /**
   * Shown in the given order. The title serves as the React key, so no two groups may share one.
   */
  groups: readonly WorkbenchGroup[];
  context: TileContext;
  /** Stands under the date. */
  children?: ReactNode;
}

/** The first tab of a dealer account: who one works for, and what there is to do. */
export function WorkbenchPage({ dealerName, groups, context, children }: WorkbenchPageProps) {
  // The header's button switches accounts by leaving this screen for the one beneath it.
  return (
    <View style={styles.page}>
      <HomeHeader
        title={shortName(dealerName)}
        iconName="antswap"
        iconLabel="切换户头"
        onPress={() => router.pop()}
      >
        <View style={styles.header}>
          <Text style={styles.day}>{dayText()}</Text>
          {children}
        </View>
      </HomeHeader>
      <ScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
        {groups.map((group) => (
          <WorkbenchSection key={group.title} group={group} context={context} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1 },
  header: { gap: 6, paddingHorizontal: theme.padding, paddingBottom: 16 },
  day: { fontSize: 28, lineHeight: 36, fontWeight: 'bold', color: theme.white },
  body: { padding: theme.padding, paddingBottom: 0 },
});
