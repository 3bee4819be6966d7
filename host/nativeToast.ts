import { NativeModules, Platform, ToastAndroid } from 'react-native';

/** The phone's own short toast. */
export function showNativeToast(text: string) {
  if (Platform.OS === 'android') {
    ToastAndroid.showWithGravity(text, ToastAndroid.SHORT, ToastAndroid.CENTER);
    return;
  }
  const { ToastManager } = NativeModules;
  ToastManager?.show(text, ToastManager.SHORT);
}
