import { NativeModules } from 'react-native';

/** A photo as the picker hands it over. */
export interface PickedPhoto {
  /** The picture as Base64 text. */
  data: string;
  width?: number;
  height?: number;
  fileSize?: number;
  uri?: string;
}

export interface PhotoPickerOptions {
  /** Offers the camera only. */
  hideLibraryButton?: boolean;
  onPhoto: (photo: PickedPhoto) => void;
  /** Why the picker could not take one, in the host's own words. */
  onError: (error: string) => void;
}

type Outcome = PickedPhoto & { didCancel?: boolean; error?: string };

/** Lets the user take a photo or choose one; a cancelled pick calls nothing. */
export async function openPhotoPicker({ hideLibraryButton, onPhoto, onError }: PhotoPickerOptions) {
  const outcome: Outcome | undefined = await NativeModules.KorloPhotoPicker?.pick({
    mediaType: 'photo',
    quality: 1,
    maxWidth: 8000,
    maxHeight: 8000,
    allowsEditing: false,
    cloudBackup: false,
    title: null,
    cancelButtonTitle: '取消',
    takePhotoButtonTitle: '拍照上传',
    chooseFromLibraryButtonTitle: hideLibraryButton ? null : '选择相册',
  });
  if (outcome?.error) onError(outcome.error);
  else if (outcome?.data && !outcome.didCancel) onPhoto(outcome);
}
