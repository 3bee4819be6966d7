import { useLeaveGuard } from 'app/components/form/useLeaveGuard';
import { FootButton } from 'app/components/page/FootButton';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { router } from 'app/router/router';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

interface ChoicePageProps<T> {
  title: string;
  /** What there is to choose from, with what is chosen already. */
  load: () => Promise<T>;
  /** Receives what the user made of it; nothing that has not been loaded. */
  onChoose: (made: T) => void;
  children: (now: T, change: (next: T) => void) => ReactNode;
}

/** A page on which something is chosen for an employee. Only the button hands the choice on. */
export function ChoicePage<T>({ title, load, onChoose, children }: ChoicePageProps<T>) {
  const loaded = useRecord(load);
  const [changed, setChanged] = useState<T>();
  useLeaveGuard(() => changed !== undefined);
  const choose = () => {
    const made = changed ?? loaded.record;
    if (made !== undefined) onChoose(made);
    router.pop();
  };
  return (
    <View style={styles.page}>
      <PageNavBar>{title}</PageNavBar>
      <RecordBody of={loaded}>
        {(record) => (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            {children(changed ?? record, setChanged)}
          </ScrollView>
        )}
      </RecordBody>
      <FootButton onPress={choose}>选 择</FootButton>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  content: { paddingTop: 4, paddingHorizontal: theme.padding },
});
