import { type ReactNode, useState } from 'react';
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
export function EditorPage<T>({ title, refusal, ...start }: EditorPageProps<T>) {
  // Whoever could open it goes on with it.
  const [refused] = useState(refusal);
  return (
    <EditorFrame title={title} refusal={refused}>
      <Editor {...start} />
    </EditorFrame>
  );
}

const Editor = <T,>({ load, children }: Pick<EditorPageProps<T>, 'load' | 'children'>) => (
  <RecordBody of={useRecord(load)}>{children}</RecordBody>
);
