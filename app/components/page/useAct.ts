import { router } from 'app/router/router';
import { isUnanswered, lookQuietly, reportDone } from 'app/state/failure';
import { Modal } from 'framework/ui-kit/Modal';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useCallback, useRef, useState } from 'react';
import { held, openTries } from '../form/openTries';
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
  /** Runs when the record has changed after a try without an answer: it was most likely done. */
  onNews?: () => void;
  /**
   * Sent twice it counts twice, or undoes what followed. After a try without an answer nothing else is sent until that one
   * shows, or the user wants it.
   */
  isOnce?: boolean;
  /** `send` finds out by itself what became of a try without an answer. */
  settles?: boolean;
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
  const [tries] = useState(openTries<Action>);

  /** What the page shows anew says what became of a change without an answer; there is nothing left to do then. */
  const findNews = async ({ done, removes, onNews }: Action, isHere: () => boolean) => {
    const news = await lookQuietly(latest.current.refresh);
    if (news === 'unknown') throw held(news);
    if (news === 'gone' && removes) {
      if (done) reportDone(done);
      if (isHere()) router.pop();
    } else if (news === 'changed') {
      Toast.info('已更新到最新状态，请核对');
      onNews?.();
    }
    return news === 'changed' || news === 'gone' || undefined;
  };

  const run = async (action: Action) => {
    const { send, done, removes, isOnce = false, settles } = action;
    if (running.current) return;
    running.current = true;
    setBusy(true);
    const isHere = router.here();
    const find = () => findNews(action, isHere);
    try {
      await comeBack();
      if (await tries.settle(find, '它可能仍在处理，重新提交可能会重复')) return;
      const change = () => send().finally(() => router.changed(isHere));
      try {
        await (settles ? change() : tries.send(action, change, isOnce));
      } catch (failure) {
        // Somebody was quicker, or it was done and only the reply is lost.
        if (isUnanswered(failure) && !settles) await tries.look(find);
        else void latest.current.refresh();
        throw failure;
      }
      setBusy(false);
      if (done) reportDone(done);
      if (!removes) await latest.current.reload();
      else if (isHere()) router.pop();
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
