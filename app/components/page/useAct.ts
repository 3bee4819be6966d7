import { router } from 'app/router/router';
import { isUnanswered, lookQuietly, reportDone } from 'app/state/failure';
import { Modal } from 'framework/ui-kit/Modal';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useCallback, useRef, useState } from 'react';
import { askToGoOn, lookFor, lostAt, UNSURE } from '../form/lostTry';
import type { News } from '../record/useRecord';
import { useWorkplace } from './workplace';

export interface Action {
  /** A question that the user answers first. */
  ask?: string;
  /** What the question is about, by name. */
  about?: string;
  /** The answer that sends it, and the one that doesn't. */
  yes?: string;
  no?: string;
  /** What it does can't be taken back. */
  isFinal?: boolean;
  /** Sends the change; rejects when it was not taken, and has told the user why. */
  send: () => Promise<unknown>;
  /** What the user reads when it is done; nothing where the record anew says it all. */
  done?: string;
  /** The record is gone then: the user goes back to where it was opened. */
  removes?: boolean;
  /**
   * Sent twice it counts twice, or undoes what followed. After a try without an answer nothing else is sent until that one
   * shows, or the user wants it.
   */
  isOnce?: boolean;
}

export type Act = (action: Action) => void;

interface Subject {
  reload: () => Promise<unknown>;
  /** Looks whether the subject has changed, and says so where it can. */
  refresh: () => Promise<News | void>;
}

/**
 * Runs what a page's buttons do, one at a time: the question, the change, the message, the record anew.
 * `busy` while the change is on its way.
 */
export function useAct(subject: Subject) {
  const latest = useRef(subject);
  latest.current = subject;
  const comeBack = useWorkplace();
  const running = useRef(false);
  const [busy, setBusy] = useState(false);
  /** The last change got no answer, and what became of it is not known yet. */
  const open = useRef<{ at: number; isOnce?: boolean }>(undefined);

  /** Finds out what became of a change without an answer; true when there is nothing left to do. */
  const settle = async ({ done, removes }: Action, isHere: () => boolean) => {
    const news = await lookQuietly(latest.current.refresh);
    if (news === 'changed' || news === 'gone') open.current = undefined;
    if (news === 'gone' && removes) {
      if (done) reportDone(done);
      if (isHere()) router.pop();
    } else if (news === 'changed') Toast.info('已更新到最新状态，请核对');
    return !!news && news !== 'same';
  };

  /** The same for one that may still be on its way when the user goes on. */
  const isSettled = async (action: Action, isHere: () => boolean) => {
    if (!open.current) return false;
    const look = async () => (await settle(action, isHere)) || undefined;
    const found = await (open.current.isOnce ? lookFor(open.current.at, look) : look());
    if (found === UNSURE) await askToGoOn('它可能仍在处理，重新提交可能会重复');
    else if (found) return true;
    open.current = undefined;
    return false;
  };

  const run = async (action: Action) => {
    const { send, done, removes, isOnce } = action;
    if (running.current) return;
    running.current = true;
    setBusy(true);
    const isHere = router.here();
    let at: number | undefined;
    try {
      await comeBack();
      if (await isSettled(action, isHere)) return;
      at = Date.now();
      await send().finally(() => router.changed(isHere));
      setBusy(false);
      if (done) reportDone(done);
      if (!removes) await latest.current.reload();
      else if (isHere()) router.pop();
    } catch (failure) {
      // Somebody was quicker, or it was done and only the reply is lost.
      if (at && isUnanswered(failure)) {
        open.current = { at: lostAt(at, failure), isOnce };
        await settle(action, isHere);
      } else void latest.current.refresh();
      throw failure;
    } finally {
      running.current = false;
      setBusy(false);
    }
  };

  const act: Act = useCallback((action) => {
    if (running.current) return;
    if (!action.ask) return void run(action);
    const { ask, about, yes = '确认', no = '取消', isFinal } = action;
    Modal.alert(ask, about, [
      { text: no, style: 'cancel' },
      { text: yes, style: { color: isFinal ? theme.red : theme.brown }, onPress: () => void run(action) },
    ]);
  }, []);
  return { act, busy };
}
