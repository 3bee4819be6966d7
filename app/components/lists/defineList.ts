import type { Entry } from 'app/router/screen';
import { dispatch, withEffects } from 'app/state/model';
import { definePagedModel, type ListChoice, noChoice } from 'app/state/pagedModel';
import type { Found } from 'app/state/pages';
import type { PageQuery } from 'framework/core/request';
import { type Filter, filterQuery } from './filters';

interface ListTab<Query> {
  text: string;
  /** What the tab asks for; all without it. */
  query?: Partial<Query>;
}

interface ListKind<Row, Query> {
  namespace: string;
  pageSize: number;
  fetch: (query: Query & PageQuery) => Promise<Found<Row>>;
  /** By which a row is known again. */
  keyOf: (row: Row) => string | number;
  tabs?: readonly ListTab<Query>[];
  filters?: readonly Filter[];
  /** "重置" leads back to the first tab. */
  resetsTab?: boolean;
  /** The search field at the top of the page, and the name under which its text is sent. */
  search?: { key: keyof Query & string; placeholder: string };
  /** What is asked for in any case: the store that was entered, for example. */
  always?: () => Partial<Query>;
  /** Why this user can't have the list: nothing is asked for then. */
  refusal?: () => string | false | undefined;
}

/** A list with tabs, filters and a search field, as `ListPage` draws it. */
export function defineList<Row, Query extends object>(kind: ListKind<Row, Query>) {
  const {
    namespace,
    pageSize,
    fetch,
    keyOf,
    tabs = [],
    filters = [],
    search,
    always,
    refusal,
    resetsTab,
  } = kind;
  const pages = definePagedModel<Row, Query>(namespace, pageSize, fetch, keyOf);

  const queryOf = ({ tab, text, filters: values }: ListChoice) =>
    ({
      ...always?.(),
      ...tabs[tab]?.query,
      ...filterQuery(filters, values),
      ...(search && text && { [search.key]: text }),
    }) as Query;

  const asked = () => queryOf(pages.getState().choice);
  const load = (change: Partial<ListChoice>) => {
    dispatch(pages.setChoice(change));
    return dispatch(pages.load(asked()));
  };

  return {
    ...withEffects(pages, {
      /** Loads the first page of what the user has chosen. */
      choose: load,
      /** The same after "重置", which has left these filters. */
      reset: (left: ListChoice['filters']) => load({ filters: left, ...(resetsTab && { tab: 0 }) }),
    }),
    tabs,
    filters,
    search,
    refusal,
    /** The screen's `onEnter`: opened, the list starts anew; come back to, it loads what it shows, in its place. */
    onEnter: ({ opened }: Pick<Entry, 'opened'>) => {
      // The rows may be those of another account.
      if (opened) dispatch(pages.clear());
      if (refusal?.()) return;
      (opened ? load(noChoice) : dispatch(pages.reload(asked()))).catch(() => {});
    },
  };
}

export type List<Row, Query extends object> = ReturnType<typeof defineList<Row, Query>>;
