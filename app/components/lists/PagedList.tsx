/*
 * Joins a paged model to `RowList`: rows and loading state come from the model, while pulling down
 * and nearing the end go back to it as dispatched `refresh` and `loadMore`.
 */
import { useLoading } from 'app/state/loading';
import { dispatch, useModel } from 'app/state/model';
import type { PagedModel } from 'app/state/pagedModel';
import { PullRefresh } from 'framework/ui-kit/PullRefresh';
import { useState } from 'react';
import { RowList, type RowListLook } from './RowList';

interface PagedListProps<Row, Query extends object> extends RowListLook<Row> {
  model: PagedModel<Row, Query>;
  emptyText: string;
}

/** The rows of a paged model: pulling refreshes them, and the next page comes before the end is reached. */
export function PagedList<Row, Query extends object>({
  model,
  emptyText,
  endText,
  ...look
}: PagedListProps<Row, Query>) {
  const { list, pageNo, nomore, failed, refusal, loading } = useModel(model);
  // Kept apart from the model's `loading`, so that the pull spinner turns for a pull and not for
  // other loads.
  const [pulled, setPulled] = useState(false);
  const busy = useLoading(`${model.namespace}/loadMore`);

  const refresh = async () => {
    setPulled(true);
    // The error is swallowed here so that the next line runs after a failure too; otherwise the
    // spinner would go on turning.
    await dispatch(model.refresh()).catch(() => {});
    setPulled(false);
  };

  // `emptyText` is held back until a page has arrived and nothing loads, as `RowList` takes a
  // missing one for "not known yet". The default end text needs a second page: `pageNo` 1 gives
  // none, 2 gives it.
  return (
    <RowList
      {...look}
      rows={list}
      keyOf={model.keyOf}
      endText={endText ?? (pageNo > 1 ? '已经没有更多了' : undefined)}
      emptyText={pageNo > 0 && !loading ? emptyText : undefined}
      busy={busy || (loading && !list.length)}
      failed={failed}
      refusal={refusal}
      nomore={nomore}
      loadMore={() => void dispatch(model.loadMore())}
      refreshControl={<PullRefresh refreshing={pulled} onRefresh={refresh} />}
    />
  );
}
