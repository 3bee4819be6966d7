import { failureText, reportFailure } from 'app/state/failure';
import type { AgentError } from 'framework/core/agent';
import { type Sending, type UploadedPhoto, uploadPhoto } from 'framework/core/upload';
import { Modal } from 'framework/ui-kit/Modal';
import { Toast } from 'framework/ui-kit/Toast';
import { openPhotoPicker, type PickedPhoto } from 'host/photoPicker';
import { Platform } from 'react-native';

export interface PhotoTarget {
  /** What the stored file's name begins with, by feature: "order_", "user_", ... */
  ossPath: string;
  /** Offers the camera only. */
  hideLibraryButton?: boolean;
  onUpload?: (photo: UploadedPhoto) => void;
}

/** What the user can do about a picker that can't open: the notice's title and where to go on an iPhone. */
const pickerErrors: Record<string, [title: string, iosMessage: string]> = {
  'Photo library permissions not granted': ['该程序没有权限访问相册功能', '请在设置->隐私->照片中开启'],
  'Camera not available on simulator': ['模拟器无法启动摄像头', '请在真机启用拍摄功能'],
  'Camera permissions not granted': ['该程序没有权限访问拍摄功能', '请在设置->隐私->相机中开启'],
};
const ANDROID_MESSAGE = '请在设置->应用程序->i途悦->权限中开启';

function explain(error: string) {
  const known = pickerErrors[error];
  if (known) Modal.alert(known[0], Platform.OS === 'ios' ? known[1] : ANDROID_MESSAGE);
}

function report(failure: unknown) {
  const tooLarge =
    failureText(failure) === 'request entity too large' || (failure as AgentError).status === 413;
  if (tooLarge) Toast.info('上传的图片过大');
  else reportFailure(failure);
}

/** Stores a photo and tells the user how it went; yields nothing when it failed or was stopped. */
export async function storePhoto(
  photo: PickedPhoto,
  ossPath: string,
  sending: Sending = {},
): Promise<UploadedPhoto | undefined> {
  Toast.info('图片上传中...');
  try {
    const stored = await uploadPhoto(photo, ossPath, sending);
    if (sending.signal?.aborted) return undefined;
    Toast.success('图片上传成功', 2);
    return stored;
  } catch (failure) {
    if (!sending.signal?.aborted) report(failure);
    return undefined;
  }
}

/** Lets the user take or choose a photo. */
export const pickPhoto = (hideLibraryButton: boolean | undefined, onPhoto: (photo: PickedPhoto) => void) =>
  openPhotoPicker({ hideLibraryButton, onPhoto, onError: explain });
