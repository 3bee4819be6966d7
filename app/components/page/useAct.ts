import { router } from 'app/router/router';
import { reportDone } from 'app/state/failure';
import { Modal } from 'framework/ui-kit/Modal';
import { theme } from 'framework/ui-kit/theme';
import { useCallback, useRef, useState } from 'react';
import type { PageRecord } from '../record/useRecord';

export interface Action {
  /** A question that the user answers first. */
  ask?: string;
  /** The answer that sends it. */
  yes?: string;
  /** Sends the change; rejects when it was not taken, and has told the user why. */
  send: () => Promise<unknown>;
  /** What the user reads when it is done; nothing where the record anew says it all. */
  done?: string;
  /** The record is gone then: the user goes back to where it was opened. */
  removes?: boolean;
}

export type Act = (action: Action) => void;

/**
 * Runs what a page's buttons do, one at a time: the question, the change, the message, the record anew.
 * `busy` while the change is on its way.
 */
export function useAct({ reload, refresh }: Pick<PageRecord<unknown>, 'reload' | 'refresh'>) {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const run = async ({ send, done, removes }: Action) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    const isHere = router.here();
    try {
      await send().finally(() => {
        setBusy(false);
        router.changed(isHere);
      });
      if (done) reportDone(done);
      if (!removes) await reload();
      else if (isHere()) router.pop();
    } catch (failure) {
      // Somebody was quicker, or it was done and only the reply is lost.
      void refresh();
      throw failure;
    } finally {
      running.current = false;
    }
  };

  const act: Act = useCallback((action) => {
    if (running.current) return;
    if (!action.ask) return void run(action);
    Modal.alert(action.ask, '', [
      { text: '取消', style: 'cancel' },
      { text: action.yes ?? '确认', style: { color: theme.brown }, onPress: () => void run(action) },
    ]);
  }, []);
  return { act, busy };
}
