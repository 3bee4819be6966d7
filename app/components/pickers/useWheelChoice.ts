import { isDeepEqual } from 'framework/core/isDeepEqual';
import { useState } from 'react';

/**
 * What the wheels of a sheet stand on: where they were turned to while it is open, else what was confirmed
 * last. `initial` holds until then, and again whenever it changes. A turn that was cancelled is forgotten.
 */
export function useWheelChoice<Value>(visible: boolean, initial: Value) {
  const [held, setHeld] = useState(initial);
  const [turned, setTurned] = useState<Value>();
  const [last, setLast] = useState({ visible, initial });
  const isNew = !isDeepEqual(last.initial, initial);
  if (isNew || last.visible !== visible) {
    setLast({ visible, initial });
    if (isNew) setHeld(initial);
    if (visible && !last.visible) setTurned(undefined);
  }
  const value = turned ?? held;
  return { value, turn: setTurned, confirm: () => setHeld(value) };
}
