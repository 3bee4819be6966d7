/*
 * Drives `pagedSearch` through overtaken answers, a failed page and the end of the list. Calls are
 * collected in `asked`, so the test decides when and in what order each is answered.
 */
import { expect, it, vi } from 'vitest';
import { pagedSearch, type SearchQuery, type SearchState } from './pagedSearch';

vi.mock('framework/ui-kit/Toast', () => ({}));

const full = (from: number) => Array.from({ length: 10 }, (_, index) => from + index);

it('keeps the rows of the newest text and asks for a failed page again', async () => {
  const asked: { query: SearchQuery; answer: (rows: number[]) => void; fail: () => void }[] = [];
  let shown: SearchState<number> | undefined;
  const pages = pagedSearch<number>(
    (query) => new Promise((answer, fail) => asked.push({ query, answer, fail })),
    (state) => {
      shown = state;
    },
    (row) => row,
  );
  // A timer fires after the pending promise callbacks, so the answer has been reported by then.
  const settled = () => new Promise((done) => setTimeout(done));

  pages.start('a');
  pages.start('ab');
  asked[1]?.answer(full(0));
  await settled();
  // The late answer to 'a' must not replace the rows of 'ab'.
  asked[0]?.answer([99]);
  await settled();
  expect(shown).toMatchObject({ text: 'ab', list: full(0), busy: false });

  pages.more();
  // Ignored, because the first call has already set `busy`.
  pages.more();
  expect(asked).toHaveLength(3);
  asked[2]?.fail();
  await settled();
  expect(shown).toMatchObject({ list: full(0), failed: true, busy: false });

  // The failure left `pageNo` at 1, so page 2 is asked for again.
  pages.more();
  expect(asked[3]?.query).toEqual({ text: 'ab', pageNo: 2, pageSize: 10 });
  asked[3]?.answer([10]);
  await settled();
  expect(shown).toMatchObject({ list: full(0).concat(10), failed: false, nomore: true });

  pages.more();
  expect(asked).toHaveLength(4);
});
