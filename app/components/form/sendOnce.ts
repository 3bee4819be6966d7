import { isUnanswered } from 'app/state/failure';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import { AGAIN, ask, askToGoOn, held, lookFor, lostAt, UNSURE } from './lostTry';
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
  stands,
}: Sending<Draft, Reply, Known, Made>) {
  let open: { sent: Draft; known: Known; at: number } | undefined;
  let made: { record: Made; sent: Draft; isCurrent: (draft: Draft) => boolean } | undefined;
  const correct =
    change &&
    sendChange({ send: ({ record, draft }: { record: Made; draft: Draft }) => change(record, draft) });
  if (correct && opened !== undefined) return (draft: Draft) => correct({ record: opened, draft });

  async function settle() {
    if (!open) return;
    const { sent, known, at } = open;
    const record = await lookFor(at, () => find(sent, known));
    if (record === UNSURE) await askToGoOn('请先查看列表中是否已有该记录，重新提交可能会重复');
    else if (record !== undefined && record !== AGAIN)
      made = { record, sent, isCurrent: (draft) => isDeepEqual(draft, sent) };
    open = undefined;
  }

  return async (draft: Draft): Promise<Reply | undefined> => {
    await settle();
    if (made) {
      const { record, sent, isCurrent } = made;
      if (isCurrent(draft)) return undefined;
      const words = stands?.(record, sent);
      if (!correct || words) {
        await ask('刚才已提交成功', `${words ?? '刚才提交的内容已经保存'}，之后的修改没有提交`, '知道了');
        throw held('stands');
      }
      // Until the change is answered nobody knows what the record says.
      made.isCurrent = () => false;
      const reply = await correct({ record, draft });
      made.isCurrent = (next) => isDeepEqual(next, draft);
      return reply;
    }
    const known = (await before?.(draft)) as Known;
    const at = Date.now();
    try {
      return await send(draft);
    } catch (failure) {
      if (isUnanswered(failure)) open = { sent: draft, known, at: lostAt(at, failure) };
      throw failure;
    }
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
    const recent = rows.filter(({ id }) => !known.includes(id));
    const isSent = await Promise.all(recent.map((row) => is(row, sent)));
    const found = recent.filter((_row, place) => isSent[place]);
    return found.length > 1 ? UNSURE : found[0];
  },
});
