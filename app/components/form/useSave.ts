import { useIsFocused } from '@react-navigation/native';
import { waitingForPhotos } from 'app/components/photos/useUploads';
import { GUARD_MS, router } from 'app/router/router';
import { reportDone } from 'app/state/failure';
import { Toast } from 'framework/ui-kit/Toast';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useWorkplace } from '../page/workplace';
import { useLeaveGuard } from './useLeaveGuard';

/**
 * The save of a form: one at a time, until it fails. After it has succeeded the user reads `done` and `leave`
 * takes him on, unless he has left by himself. Without `leave` the form stays and can be saved again.
 */
export function useSave(leave?: () => void) {
  const [state, setState] = useState<'open' | 'saving' | 'saved'>('open');
  const busy = useRef(false);
  const hasLeft = useRef(false);
  const isFocused = useIsFocused();
  const comeBack = useWorkplace();
  useLeaveGuard(() => state === 'saving', 'saving');

  useEffect(() => {
    if (state !== 'saved' || !isFocused) return;
    // Right after the step that brought the screen back, this one would be dropped as a double tap.
    const timer = setTimeout(() => leave?.(), GUARD_MS);
    return () => clearTimeout(timer);
  }, [state, isFocused]);

  useEffect(
    () => () => {
      hasLeft.current = true;
    },
    [],
  );

  /** `done` may take its words from the reply; without any the user reads nothing. */
  const save = async <Reply>(send: () => Promise<Reply>, done: string | ((reply: Reply) => string)) => {
    if (busy.current) return;
    const waiting = waitingForPhotos();
    if (waiting) return Toast.info(waiting);
    busy.current = true;
    setState('saving');
    // What would be typed now is no longer part of what is sent.
    Keyboard.dismiss();
    const isHere = router.here();
    let reply: Reply;
    try {
      await comeBack();
      reply = await send();
    } catch (failure) {
      busy.current = false;
      setState('open');
      // It may have been done, and only the reply is lost.
      router.changed(isHere);
      throw failure;
    }
    const words = typeof done === 'string' ? done : done(reply);
    if (words) reportDone(words);
    router.changed(isHere);
    if (hasLeft.current) return;
    busy.current = !!leave;
    setState(leave ? 'saved' : 'open');
  };
  return { save, isSaving: state !== 'open' };
}
