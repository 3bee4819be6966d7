import { type RefObject, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import type { Take } from './useKeys';

/** Phones compose Latin words as well, and end them with the next one: a search doesn't wait for that. */
const WORD_MS = 2000;

/**
 * Asks before a key is written, so that text, caret and undo stay as they are when it isn't taken. What an input method
 * composes is one change, of which the field tells when it is done; until then it has to show the text that is returned.
 * A field that takes everything also tells of it when the user pauses.
 */
export function useKeys(field: RefObject<TextInput | null>, take?: Take) {
  const latest = useRef(take);
  latest.current = take;
  const [composing, setComposing] = useState<string>();

  useEffect(() => {
    const input = field.current as unknown as HTMLInputElement;
    const now = () => {
      const { value, selectionStart, selectionEnd } = input;
      const end = selectionEnd ?? value.length;
      return { value, before: value.slice(0, selectionStart ?? end), after: value.slice(end) };
    };
    type Standing = ReturnType<typeof now>;
    let stood: Standing | undefined;
    let pause: ReturnType<typeof setTimeout> | undefined;

    const judge = ({ before, after }: Standing, typed: string) =>
      latest.current ? latest.current(before + after, typed) : typed;
    const tell = () => input.dispatchEvent(new Event('input', { bubbles: true }));
    const write = (text: string, start: number, end = start) => {
      if (text !== input.value) {
        input.setRangeText(text, 0, input.value.length);
        input.setSelectionRange(start, end);
      }
      tell();
    };

    const listeners = {
      beforeinput(event: InputEvent) {
        if (stood || event.isComposing || !event.data) return;
        const standing = now();
        const typed = standing.before + event.data + standing.after;
        const text = judge(standing, typed);
        if (text === typed) return;
        event.preventDefault();
        if (text !== undefined && text !== standing.value) write(text, text.length - standing.after.length);
      },
      compositionstart() {
        stood = now();
      },
      input(event: Event) {
        // What `tell` sends goes through.
        if (!stood || !event.isTrusted) return;
        event.stopPropagation();
        setComposing(input.value);
        clearTimeout(pause);
        if (!latest.current) pause = setTimeout(tell, WORD_MS);
      },
      compositionend() {
        clearTimeout(pause);
        if (!stood) return;
        const { value, before, after } = stood;
        const text = judge(stood, input.value);
        stood = undefined;
        setComposing(undefined);
        if (text === undefined) write(value, before.length, value.length - after.length);
        else write(text, text.length - now().after.length);
      },
    };
    const all = Object.entries(listeners) as [string, EventListener][];
    for (const [name, listener] of all) input.addEventListener(name, listener);
    return () => {
      clearTimeout(pause);
      for (const [name, listener] of all) input.removeEventListener(name, listener);
    };
  }, [field]);
  return composing;
}
