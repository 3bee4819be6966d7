import { Switch as BaseSwitch, type SwitchProps } from 'react-native';
import { theme } from './theme';

/** In browsers the thumb of a switch that is on has a colour of its own. */
const browser = { activeThumbColor: theme.white };

/** Turns something on and off at once. */
export const Switch = (
  props: Pick<SwitchProps, 'value' | 'disabled' | 'onValueChange' | 'accessibilityLabel'>,
) => (
  <BaseSwitch
    {...browser}
    {...props}
    thumbColor={theme.white}
    trackColor={{ false: theme.lightgray, true: theme.brand_primary }}
  />
);
