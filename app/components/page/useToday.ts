import { useIsFocused } from '@react-navigation/native';
import { today } from 'framework/core/day';
import { useReducer } from 'react';
import { useForeground } from './useForeground';

/** "YYYY-MM-DD". It is looked at again when the user returns, and when a day begins: nobody sees or sends yesterday's. */
export function useToday() {
  const [, look] = useReducer((looks: number) => looks + 1, 0);
  useForeground(look);
  useIsFocused();
  return today();
}
