import { SegmentedControl } from 'framework/ui-kit/SegmentedControl';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { PageNavBar } from './PageNavBar';

interface ComparePageProps {
  title: string;
  /** What the record before the change is called, and the one after it. */
  sides: readonly [before: string, after: string];
  /** The record's sections. After the change they mark what has changed. */
  children: (isDiff: boolean) => ReactNode;
}

/** A record before and after a change. */
export function ComparePage({ title, sides, children }: ComparePageProps) {
  const [side, setSide] = useState(0);
  return (
    <View style={styles.page}>
      <PageNavBar>{title}</PageNavBar>
      <SegmentedControl
        values={sides}
        selectedIndex={side}
        onValueChange={(_text, index) => setSide(index)}
        style={styles.sides}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {children(side === 1)}
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  sides: { marginHorizontal: theme.margin },
  content: { paddingTop: 4, paddingHorizontal: theme.padding },
});
