import type { ReactNode } from 'react';
import type { PageRecord } from '../record/useRecord';
import { LoadFailed } from './LoadFailed';
import { LoadingMark } from './LoadingMark';
import { PageContainer } from './PageContainer';
import { Skeleton } from './Skeleton';

interface RecordBodyProps<T> {
  of: PageRecord<T>;
  children: (record: T) => ReactNode;
}

/** The body of a page that shows one record: its shapes until it is there, and a retry, or the reason, when it didn't come. */
export function RecordBody<T>({ of, children }: RecordBodyProps<T>) {
  const { record, busy, failed, refusal, reload } = of;
  return (
    <>
      {record !== undefined ? (
        children(record)
      ) : (
        <PageContainer>
          {failed ? <LoadFailed refusal={refusal} onRetry={reload} /> : <Skeleton shape="record" />}
        </PageContainer>
      )}
      <LoadingMark visible={busy && record !== undefined} />
    </>
  );
}
