/*
 * Turns typing into searches for the parent. Each keystroke restarts one shared timer, and both
 * the timer and the return key end in `search`, which trims the text and reports it.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useRef, useState } from 'react';
import { TextInput, View } from 'react-native';

const PAUSE_MS = 1000;

/** Searches once the user pauses, or at once with the return key. */
export function PlaceSearch({
  placeholder,
  onSearch,
}: {
  placeholder: string;
  onSearch: (text: string) => void;
}) {
  const [text, setText] = useState('');
  // A timer may outlive the render that set it; reading the callback through this ref calls the
  // newest `onSearch`.
  const latest = useRef(onSearch);
  latest.current = onSearch;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const search = (wanted: string) => {
    // Cancels the pending pause, or the return key would be followed by a second search for the
    // same text.
    clearTimeout(timer.current);
    // Blank text starts no search, and " cafe " is reported as "cafe".
    if (wanted.trim()) latest.current(wanted.trim());
  };
  const type = (typed: string) => {
    setText(typed);
    clearTimeout(timer.current);
    // Typing "a" at 0 ms and "ab" at 400 ms gives one search, for "ab", at 1400 ms.
    timer.current = setTimeout(() => search(typed), PAUSE_MS);
  };
  // Without this a pending search could still fire after the screen has gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  return (
    <View style={styles.box}>
      <Svg type="antkeluoic_sousuo" size={18} color={theme.input_color_placeholder} />
      <TextInput
        style={styles.input}
        value={text}
        placeholder={placeholder}
        placeholderTextColor={theme.input_color_placeholder}
        accessibilityLabel={placeholder}
        returnKeyType="search"
        onChangeText={type}
        onSubmitEditing={() => search(text)}
      />
    </View>
  );
}

const styles = createStyles({
  box: {
    height: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: theme.margin,
    marginBottom: 8,
    paddingHorizontal: 10,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  input: { flex: 1, height: theme.touch, fontSize: 14, color: theme.color_text_base },
});
