import { SegmentedControl } from 'framework/ui-kit/SegmentedControl';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import type { PageRecord } from '../record/useRecord';
import { PageNavBar } from './PageNavBar';
import { RecordBody } from './RecordBody';

interface ComparePageProps<T> {
  title: string;
  /** What the record before the change is called, and the one after it. */
  sides: readonly [before: string, after: string];
  record: PageRecord<T>;
  /** The record's sections. After the change they mark what has changed. */
  children: (record: T, isDiff: boolean) => ReactNode;
}

/** A record before and after a change. */
export function ComparePage<T>({ title, sides, record, children }: ComparePageProps<T>) {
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
      <RecordBody of={record}>
        {(held) => (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            {children(held, side === 1)}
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
