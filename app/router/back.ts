import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { Toast } from 'framework/ui-kit/Toast';
import { useCallback, useRef } from 'react';
import { BackHandler } from 'react-native';

const EXIT_MS = 2000;

/** For the screens from which there is no way back: the second press within two seconds leaves the app. */
export function useDoubleBackToExit(enabled = true) {
  const last = useRef(Number.NEGATIVE_INFINITY);
  const press = () => {
    if (Date.now() - last.current <= EXIT_MS) {
      BackHandler.exitApp();
      return true;
    }
    last.current = Date.now();
    Toast.info('再按一次退出应用');
    return true;
  };
  useFocusEffect(
    useCallback(() => {
      if (!enabled) return;
      const subscription = BackHandler.addEventListener('hardwareBackPress', press);
      return () => subscription.remove();
    }, [enabled]),
  );
}

/** False for a tab's screen that a notification has opened over another: it needs a way back. */
export const useInHome = () => useNavigation().getState()?.type === 'tab';
