import type { ReactNode } from 'react';
import { useRecord } from '../record/useRecord';
import { EditorFrame } from './EditorFrame';
import { RecordBody } from './RecordBody';

interface EditorPageProps<T> {
  title: string;
  /** Why there is nothing to edit. */
  refusal?: string | false;
  /** What the form begins with. */
  load: () => Promise<T>;
  children: (loaded: T) => ReactNode;
}

/** The page of an editor, which is there once everything that it begins with is. */
export function EditorPage<T>({ title, refusal, load, children }: EditorPageProps<T>) {
  const loaded = useRecord(load);
  return (
    <EditorFrame title={title} refusal={refusal}>
      <RecordBody of={loaded}>{children}</RecordBody>
    </EditorFrame>
  );
}
