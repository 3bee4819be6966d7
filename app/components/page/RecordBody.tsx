import type { ReactNode } from 'react';
import type { PageRecord } from '../record/useRecord';
import { LoadFailed } from './LoadFailed';
import { LoadingMark } from './LoadingMark';
import { PageContainer } from './PageContainer';

interface RecordBodyProps<T> {
  of: PageRecord<T>;
  children: (record: T) => ReactNode;
}

/** The body of a page that shows one record: nothing until it is there, and a retry when it didn't come. */
export function RecordBody<T>({ of: { record, busy, failed, reload }, children }: RecordBodyProps<T>) {
  return (
    <>
      {failed && (
        <PageContainer>
          <LoadFailed onRetry={reload} />
        </PageContainer>
      )}
      {record !== undefined && children(record)}
      <LoadingMark visible={busy} />
    </>
  );
}
