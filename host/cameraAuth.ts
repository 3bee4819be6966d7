import { Toast } from 'framework/ui-kit/Toast';
import { PermissionsAndroid, Platform } from 'react-native';

/** Whether the camera may be used; on Android the user is asked. Nothing when that can't be found out. */
export async function hasCameraAuth(): Promise<boolean | undefined> {
  if (Platform.OS === 'ios') return true;
  try {
    const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA!);
    const isGranted = answer === PermissionsAndroid.RESULTS.GRANTED;
    if (!isGranted) Toast.info('请在设置中开启相机权限');
    return isGranted;
  } catch (failure) {
    console.warn(failure);
    return undefined;
  }
}
