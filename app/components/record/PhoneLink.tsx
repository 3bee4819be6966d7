/*
 * Tells numbers that can be dialled from other text, and hands a tapped one to the system's
 * dialler through a `tel:` address. An empty or missing number draws nothing.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Linking, Pressable, type StyleProp, Text, type TextStyle } from 'react-native';

/** Records also hold chat accounts in place of numbers. */
export const canDial = (number?: string): number is string => /^\+?[\d\s()-]+$/.test(number ?? '');

/**
 * Encoding turns spaces into %20 but also the plus into %2B, which is put back: "+86 10" becomes
 * "tel:+86%2010". One replacement is enough, as `canDial` accepts a plus only at the start.
 */
export const dial = (number: string) =>
  void Linking.openURL(`tel:${encodeURIComponent(number).replace('%2B', '+')}`);

/** A phone number; a tap dials it. */
export const PhoneLink = ({ number, style }: { number?: string; style?: StyleProp<TextStyle> }) =>
  number ? (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={`拨打 ${number}`}
      onPress={() => dial(number)}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Text style={style} numberOfLines={1}>
        {number}
      </Text>
    </Pressable>
  ) : null;

const styles = createStyles({
  link: { height: theme.touch, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
