/*
 * Checks that scrolling yields the right rows when the backend's data shifts between two pages.
 * The same cases run against a paged model and a paged search, both reduced to `Scrolled`, with a
 * fake backend that cuts pages out of an array. Besides the rows, the tests count the calls, so
 * needless or endless asking fails too.
 */
import { dispatch } from 'app/state/model';
import { definePagedModel } from 'app/state/pagedModel';
import type { Loaded } from 'app/state/pages';
import type { Page, PageQuery } from 'framework/core/request';
import { describe, expect, it, vi } from 'vitest';
import { pagedSearch } from './pagedSearch';

vi.mock('react-native', () => ({ Platform: { OS: 'web' } }));
vi.mock('framework/ui-kit/Toast', () => ({}));
// React Native defines this global; under vitest it has to be supplied.
vi.stubGlobal('__DEV__', false);

interface Row {
  id: number;
  text: string;
}
type Fetch = (query: PageQuery) => Promise<Page<Row>>;
interface Scrolled {
  start: () => Promise<unknown>;
  more: () => Promise<unknown>;
  refresh: () => Promise<unknown>;
  shown: () => Loaded<Row>;
}

const SIZE = 3;
const keyOf = ({ id }: Row) => id;
/**
 * Gives each model a namespace of its own, so no test meets the rows of another.
 */
let lists = 0;

const kinds: [string, (fetch: Fetch) => Scrolled][] = [
  [
    'a model',
    (fetch) => {
      lists += 1;
      const model = definePagedModel<Row, object>(`list${lists}`, SIZE, fetch, keyOf);
      return {
        start: () => dispatch(model.load({})),
        more: () => dispatch(model.loadMore()),
        refresh: () => dispatch(model.refresh()),
        shown: model.getState,
      };
    },
  ],
  [
    'a search',
    (fetch) => {
      // Unset until the first report, so `shown` may be read only after `start`.
      let state!: Loaded<Row>;
      const report = (next: Loaded<Row>) => {
        state = next;
      };
      const search = pagedSearch<Row>(fetch, report, keyOf, SIZE);
      // `start` must come after the spread to replace the one that takes a text.
      return { ...search, start: () => search.start(''), shown: () => state };
    },
  ],
];

const rowsTo = (last: number) => Array.from({ length: last }, (_, place) => ({ id: place + 1, text: '' }));
const added = { id: 99, text: 'new' };

interface Case {
  /** What a colleague does after two pages. */
  change?: (rows: Row[]) => Row[];
  /** What the backend says of the number of rows. */
  total?: (rows: Row[]) => number;
  /** Calls besides one for each page. */
  extra: number;
}
/**
 * With `total` left out of a case, the backend sends no number and a shift can show only in the
 * rows.
 */
const counted = (rows: Row[]) => rows.length;
/**
 * Without row 2 the third page begins at 8 after 1 to 6 were loaded: 7 is skipped and no row
 * repeats, so the total, 28 instead of 29, is what gives it away.
 */
const isMissed = ({ id }: Row) => id !== 2;

const cases: [string, Case][] = [
  ['nothing happens', { total: counted, extra: 0 }],
  ['a record comes', { change: (rows) => [added, ...rows], total: counted, extra: 3 }],
  ['a record comes, and nobody counts', { change: (rows) => [added, ...rows], extra: 3 }],
  ['a record goes', { change: (rows) => rows.filter(isMissed), total: counted, extra: 3 }],
  [
    'a record comes, another goes further down',
    { change: (rows) => [added, ...rows.slice(0, -1)], total: counted, extra: 3 },
  ],
  // Asked anew once on the way, and once at the end.
  ['the number is never the same', { total: Math.random, extra: 2 + 10 }],
];

describe.each(kinds)('while %s is scrolled', (_kind, open) => {
  it.each(cases)('%s', async (_name, { change = (rows) => rows, total, extra }) => {
    // At three to a page, 29 rows make nine full pages and a last one of two.
    let rows = rowsTo(29);
    const fetch = vi.fn<Fetch>(async ({ pageNo, pageSize }) => ({
      data: rows.slice((pageNo - 1) * pageSize, pageNo * pageSize),
      total: total?.(rows),
    }));
    const list = open(fetch);
    await list.start();
    await list.more();
    // Two pages are loaded by now. With a record added in front, page three begins with row 6,
    // which already shows; the three extra calls match pages one to three being asked for again.
    rows = change(rows);
    while (!list.shown().nomore) await list.more();
    expect(list.shown().list).toEqual(rows);
    expect(fetch).toHaveBeenCalledTimes(list.shown().pageNo + extra);
  });

  it.each([
    ['counts its rows', 9, 3],
    // Asked for once more than there is, and then all at once.
    ['counts nothing', undefined, 4 + 4],
  ])(
    'a backend that repeats its full last page and %s is not asked for ever',
    async (_name, total, calls) => {
      const fetch = vi.fn<Fetch>(async ({ pageNo, pageSize }) => {
        // Page 4 ends at min(12, 9) = 9 and so brings rows 7 to 9 once more, as page 3 did.
        const end = Math.min(pageNo * pageSize, 9);
        return { data: rowsTo(9).slice(end - pageSize, end), total };
      });
      const list = open(fetch);
      await list.start();
      // A fixed number of rounds, more than the pages need: a list that didn't end would fail on
      // the count of calls instead of looping for ever.
      for (let times = 0; times < 9; times += 1) await list.more();
      expect(list.shown()).toMatchObject({ list: rowsTo(9), nomore: true });
      expect(fetch).toHaveBeenCalledTimes(calls);
    },
  );

  it('a row that has changed comes anew, also when the next page is asked for meanwhile', async () => {
    let rows = rowsTo(9);
    const list = open(async ({ pageNo, pageSize }) => ({
      data: rows.slice((pageNo - 1) * pageSize, pageNo * pageSize),
    }));
    await list.start();
    rows = rows.map((row) => ({ ...row, text: 'changed' }));
    // `refresh` is called first and not awaited, so `more` runs while the refresh is still on its
    // way.
    await Promise.all([list.refresh(), list.more()]);
    expect(list.shown().list[0]).toEqual(rows[0]);
  });
});
