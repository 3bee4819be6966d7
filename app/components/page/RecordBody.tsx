import { type ReactNode, useEffect, useState } from 'react';
import { LoadFailed } from './LoadFailed';
import { PageContainer } from './PageContainer';

interface RecordBodyProps {
  /** Runs as the page opens, and again when the user retries. It reports its own failures. */
  load: () => Promise<unknown>;
  /** The record; nothing until it is there. */
  children?: ReactNode;
}

/** The body of a page that shows one record. */
export function RecordBody({ load, children }: RecordBodyProps) {
  const [failed, setFailed] = useState(false);
  const run = () => {
    setFailed(false);
    load().catch(() => setFailed(true));
  };
  useEffect(run, []);

  if (!failed || children) return children;
  return (
    <PageContainer>
      <LoadFailed onRetry={run} />
    </PageContainer>
  );
}
