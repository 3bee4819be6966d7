import { isChanged } from 'app/components/record/isChanged';
import { isUnanswered } from 'app/state/failure';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import { askToGoOn, isUnderWay, lookFor, lostAt } from './lostTry';

interface Changing<Draft, Reply> {
  send: (draft: Draft) => Promise<Reply>;
  /** Whether the record says what was sent; missing where nobody can look. */
  isIn?: (sent: Draft) => Promise<boolean>;
}

/** Whether all that was changed of a record, as it was opened, stands in it now. */
export const isTaken = <Row extends object>(opened: Row, sent: Row, now: Row) =>
  (Object.keys(sent) as (keyof Row)[]).every(
    (field) => !isChanged(opened, sent, field) || !isChanged(now, sent, field),
  );

/**
 * Sends changes of a record that is there. One that got no answer may take effect late, and would then overwrite what was
 * corrected meanwhile: the correction waits until the record shows it. Make one for each form that is opened.
 */
export function sendChange<Draft, Reply>({ send, isIn }: Changing<Draft, Reply>) {
  /** `isLast`: none before it may still take effect. */
  let open: { sent: Draft; at: number; isLast: boolean } | undefined;

  return async (draft: Draft): Promise<Reply> => {
    let isLast = !open || !isUnderWay(open.at);
    if (open && !isLast && !isDeepEqual(draft, open.sent)) {
      const { sent, at } = open;
      // Of several that are out, the record can't tell which one it shows.
      isLast = !!isIn && open.isLast && !!(await lookFor(at, async () => (await isIn(sent)) || undefined));
      if (!isLast) await askToGoOn('上次的修改可能仍在保存，之后会覆盖现在提交的内容');
    }
    const at = Date.now();
    try {
      const reply = await send(draft);
      open = undefined;
      return reply;
    } catch (failure) {
      if (isUnanswered(failure)) open = { sent: draft, at: lostAt(at, failure), isLast };
      else if (isLast) open = undefined;
      throw failure;
    }
  };
}
