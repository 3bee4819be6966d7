import { SegmentedControl } from 'framework/ui-kit/SegmentedControl';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { PageNavBar } from './PageNavBar';
import { RecordBody } from './RecordBody';

interface ComparePageProps {
  title: string;
  /** What the record before the change is called, and the one after it. */
  sides: readonly [before: string, after: string];
  load: () => Promise<unknown>;
  /** The record's sections once it is loaded. After the change they mark what has changed. */
  children: (isDiff: boolean) => ReactNode;
}

/** A record before and after a change. */
export function ComparePage({ title, sides, load, children }: ComparePageProps) {
  const [side, setSide] = useState(0);
  const sections = children(side === 1);
  return (
    <View style={styles.page}>
      <PageNavBar>{title}</PageNavBar>
      <SegmentedControl
        values={sides}
        selectedIndex={side}
        onValueChange={(_text, index) => setSide(index)}
        style={styles.sides}
      />
      <RecordBody load={load}>
        {sections && (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            {sections}
          </ScrollView>
        )}
      </RecordBody>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  sides: { marginHorizontal: theme.margin },
  content: { paddingTop: 4, paddingHorizontal: theme.padding },
});
