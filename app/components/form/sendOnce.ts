import { hasId, isSameId } from 'framework/core/ids';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import { type AGAIN, ask, held, openTries, UNSURE } from './openTries';
import { sendChange } from './sendChange';

interface Sending<Draft, Reply, Known, Made> {
  /** The record that the form was opened with, if any: nothing is made then, only `change` runs. */
  opened?: Made;
  send: (draft: Draft) => Promise<Reply>;
  /** What is there before the draft is sent, and so can't be what it made. */
  before?: (draft: Draft) => Promise<Known>;
  /** What an unanswered try has made or changed; nothing when it never arrived. */
  find: (sent: Draft, known: Known) => Promise<Made | typeof UNSURE | typeof AGAIN | undefined>;
  /** Changes what an unanswered try has made into what the form says now. Not where that can't be changed any more. */
  change?: (made: Made, draft: Draft) => Promise<Reply>;
  /** What that says now, to see whether a change without an answer is in it; missing where nobody can look. */
  load?: (made: Made, sent: Draft) => Promise<object | undefined>;
  /** What stands in the backend when the form has changed too late; beside `change`, nothing where it is in time. */
  stands?: (made: Made, sent: Draft) => string | undefined;
}

/**
 * Sends what a form holds, and makes it once: after a try without an answer it first finds out what became of that.
 * Make one for each form that is opened. It yields nothing when an earlier try has done all there is to do.
 */
export function sendOnce<Draft, Reply, Known = undefined, Made = unknown>({
  opened,
  send,
  before,
  find,
  change,
  load,
  stands,
}: Sending<Draft, Reply, Known, Made>) {
  const tries = openTries<{ draft: Draft; known?: Known }>();
  const changing = (record: Made, says: unknown) =>
    change &&
    sendChange<Draft, Reply>(
      {
        send: (draft) => change(record, draft),
        opened: says as object,
        load: load && ((sent) => load(record, sent)),
      },
      tries,
    );
  const correct = opened && changing(opened, opened);
  if (correct) return correct;

  /** `says`: what it is known to say now. */
  let made: { record: Made; sent: Draft; says?: Draft; correct: ReturnType<typeof changing> } | undefined;

  return async (draft: Draft): Promise<Reply | undefined> => {
    if (!made) {
      const seen = await tries.settle(
        ({ draft: sent, known }) => find(sent, known as Known),
        '请先查看列表中是否已有该记录，重新提交可能会重复',
      );
      if (seen) {
        const { found: record, sent } = seen;
        made = { record, sent: sent.draft, says: sent.draft, correct: changing(record, sent.draft) };
      }
    }
    if (made) {
      const { record, sent, says, correct } = made;
      if (says !== undefined && isDeepEqual(draft, says)) return undefined;
      const words = stands?.(record, sent);
      if (!correct || words) {
        await ask('刚才已提交成功', `${words ?? '刚才提交的内容已经保存'}，之后的修改没有提交`, '知道了');
        throw held('stands');
      }
      // Until the change is answered nobody knows what the record says.
      made.says = undefined;
      const reply = await correct(draft);
      made.says = draft;
      return reply;
    }
    const known = await before?.(draft);
    return tries.send({ draft, known }, () => send(draft));
  };
}

/**
 * For records that a list shows: the one that is there since the try, and `is` what was sent. `list` asks the backend for all
 * that could be it, the newest first; nothing comes when the user may make such records and not see them.
 */
export const amongNew = <Draft, Row extends { id?: number | string }>(
  list: (draft: Draft) => Promise<readonly Row[] | undefined>,
  is: (row: Row, sent: Draft) => boolean | Promise<boolean>,
) => ({
  before: async (draft: Draft) => (await list(draft))?.map((row): Row['id'] => row.id),
  async find(sent: Draft, known: readonly Row['id'][] | undefined) {
    const rows = known && (await list(sent));
    if (!rows) return UNSURE;
    const recent = rows.filter(({ id }) => !hasId(known, id));
    const isSent = await Promise.all(recent.map((row) => is(row, sent)));
    const found = recent.filter((_row, place) => isSent[place]);
    return found.length > 1 ? UNSURE : found[0];
  },
  load: async ({ id }: Row, sent: Draft) => (await list(sent))?.find((row) => isSameId(row.id, id)),
});
