import { type ReactNode, useEffect, useState } from 'react';
import { LoadFailed } from './LoadFailed';
import { LoadingMark } from './LoadingMark';
import { PageContainer } from './PageContainer';

interface RecordBodyProps {
  /** Runs as the page opens, and again when the user retries. It reports its own failures. */
  load: () => Promise<unknown>;
  /** The record; nothing until it is there. */
  children?: ReactNode;
}

/** The body of a page that shows one record: it marks its loading, and offers a retry. */
export function RecordBody({ load, children }: RecordBodyProps) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const run = () => {
    setState('loading');
    load().then(
      () => setState('loaded'),
      () => setState('failed'),
    );
  };
  useEffect(run, []);

  if (state === 'failed' && !children)
    return (
      <PageContainer>
        <LoadFailed onRetry={run} />
      </PageContainer>
    );
  return (
    <>
      {children}
      <LoadingMark visible={state === 'loading'} />
    </>
  );
}
