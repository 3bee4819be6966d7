import { useIsFocused } from '@react-navigation/native';
import { isUploading } from 'app/components/photos/useUploads';
import { GUARD_MS, router } from 'app/router/router';
import { Toast } from 'framework/ui-kit/Toast';
import { useEffect, useRef, useState } from 'react';

/**
 * The save of a form: one at a time, until it fails. After it has succeeded the user reads `done` and `leave`
 * takes him on, unless he has left by himself.
 */
export function useSave(leave: () => void) {
  const [state, setState] = useState<'open' | 'saving' | 'saved'>('open');
  const busy = useRef(false);
  const hasLeft = useRef(false);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (state !== 'saved' || !isFocused) return;
    // Right after the step that brought the screen back, this one would be dropped as a double tap.
    const timer = setTimeout(leave, GUARD_MS);
    return () => clearTimeout(timer);
  }, [state, isFocused]);

  useEffect(
    () => () => {
      hasLeft.current = true;
    },
    [],
  );

  const save = async (send: () => Promise<unknown>, done: string) => {
    if (busy.current) return;
    if (isUploading(router.current()?.key)) return Toast.info('图片上传中，请稍后再保存');
    busy.current = true;
    setState('saving');
    try {
      await send();
    } catch (failure) {
      busy.current = false;
      setState('open');
      throw failure;
    }
    Toast.info(done);
    if (hasLeft.current) router.reload();
    else setState('saved');
  };
  return { save, isSaving: state !== 'open' };
}
