import { KeyboardAvoidingView, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Ends where the keyboard begins. The room that is kept for the phone's own bar at the foot lies behind the keyboard. */
export function AboveKeyboard(props: ViewProps) {
  const { bottom } = useSafeAreaInsets();
  return <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} {...props} />;
}
