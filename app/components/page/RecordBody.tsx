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

/** The body of a page that shows one record: its shapes until it is there, and a retry when it didn't come. */
export function RecordBody<T>({ of: { record, busy, failed, reload }, children }: RecordBodyProps<T>) {
  return (
    <>
      {record !== undefined ? (
        children(record)
      ) : (
        <PageContainer>
          {failed ? <LoadFailed onRetry={reload} /> : <Skeleton shape="record" />}
        </PageContainer>
      )}
      <LoadingMark visible={busy && record !== undefined} />
    </>
  );
}
