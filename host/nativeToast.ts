import { NativeModules } from 'react-native';

/** An iPhone's short toast, which the host shell draws. */
export function showNativeToast(text: string) {
  const { ToastManager } = NativeModules;
  ToastManager?.show(text, ToastManager.SHORT);
}
