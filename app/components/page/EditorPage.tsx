import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useRecord } from '../record/useRecord';
import { PageNavBar } from './PageNavBar';
import { RecordBody } from './RecordBody';

interface EditorPageProps<T> {
  title: string;
  /** What the form begins with. */
  load: () => Promise<T>;
  children: (loaded: T) => ReactNode;
}

/** The page of an editor, which is there once everything that it begins with is. */
export function EditorPage<T>({ title, load, children }: EditorPageProps<T>) {
  const loaded = useRecord(load);
  return (
    <View style={{ flex: 1 }}>
      <PageNavBar>{title}</PageNavBar>
      <RecordBody of={loaded}>{children}</RecordBody>
    </View>
  );
}
