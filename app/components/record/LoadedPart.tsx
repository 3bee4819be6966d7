import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { SectionCard } from './SectionCard';
import type { PageRecord } from './useRecord';

interface LoadedPartProps<T> {
  /** What the part is called, where it has to say that it didn't come. */
  label: string;
  of: PageRecord<T>;
  children?: (record: T) => ReactNode;
}

/** A part of a page that is loaded by itself: without it the rest still shows, and it can be asked for again. */
export function LoadedPart<T>({
  label,
  of: { record, failed, refusal, reload },
  children,
}: LoadedPartProps<T>) {
  if (record !== undefined) return children?.(record);
  return failed ? (
    <SectionCard label={label} operations={refusal ? [] : [{ text: '重试', onPress: reload }]}>
      <Text style={styles.text}>{refusal ?? '加载失败'}</Text>
    </SectionCard>
  ) : null;
}

const styles = createStyles({
  text: { padding: theme.padding, fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
});
