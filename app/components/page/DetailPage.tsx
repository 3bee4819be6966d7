import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PageRecord } from '../record/useRecord';
import { LoadingMark } from './LoadingMark';
import { PageNavBar } from './PageNavBar';
import { RecordBody } from './RecordBody';
import { type Act, useAct } from './useAct';

interface DetailPageProps<T> {
  title: string;
  record: PageRecord<T>;
  /** An icon in the header, to edit the record for example: not while it loads, when it may be out of date. */
  headerRight?: (record: T) => ReactNode;
  /** The buttons below the sections. What they do runs through `act`, one at a time. */
  foot?: (record: T, act: Act) => ReactNode;
  /** The sections. */
  children: (record: T, act: Act) => ReactNode;
}

/** A page that shows one record and what can be done with it. */
export function DetailPage<T>({ title, record, headerRight, foot, children }: DetailPageProps<T>) {
  const { act, busy } = useAct(record);
  return (
    <View style={styles.page}>
      <PageNavBar rightContent={record.record !== undefined && !record.busy && headerRight?.(record.record)}>
        {title}
      </PageNavBar>
      <RecordBody of={record}>
        {(held) => (
          <>
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
              {children(held, act)}
            </ScrollView>
            {foot?.(held, act)}
          </>
        )}
      </RecordBody>
      <LoadingMark visible={busy} text="正在提交..." />
    </View>
  );
}

/** Buttons at a page's foot. */
export function FootBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.foot, { marginBottom: bottom }]}>{children}</View>;
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  content: { paddingTop: 4, paddingHorizontal: theme.padding },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: theme.padding,
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
    backgroundColor: theme.white,
  },
});
