import { Modal } from 'framework/ui-kit/Modal';
import { showNativeToast } from './nativeToast';
import type { PhotoPickerOptions, PickedPhoto } from './photoPicker';

export type { PhotoPickerOptions, PickedPhoto };

/** Keeps a phone camera's picture sharp on any screen at a tenth of its size. */
const LONGEST_SIDE = 1600;
/** Of a screenshot that was scrolled for pages the text stays readable. */
const SHORTEST_SIDE = 720;
/** No picture is longer. */
const LIMIT = 8000;

function scaleOf({ width, height }: ImageBitmap) {
  const [short, long] = [Math.min(width, height), Math.max(width, height)];
  return Math.min(1, Math.max(LONGEST_SIDE / long, SHORTEST_SIDE / short), LIMIT / long);
}

/** One for all photos: the browser may drop one that is made for a photo before the user has chosen it. */
const input = document.createElement('input');
input.type = 'file';
input.accept = 'image/*';

export function openPhotoPicker({ hideLibraryButton, onPhoto }: PhotoPickerOptions) {
  const choose = (camera: boolean) => () => {
    if (camera) input.setAttribute('capture', 'environment');
    else input.removeAttribute('capture');
    // The same photo may be chosen again.
    input.value = '';
    input.onchange = () => {
      const file = input.files?.[0];
      if (file) read(file).then(onPhoto, () => showNativeToast('无法读取这张图片'));
    };
    input.click();
  };
  Modal.operation([
    { text: '拍照上传', onPress: choose(true) },
    ...(hideLibraryButton ? [] : [{ text: '选择相册', onPress: choose(false) }]),
    { text: '取消' },
  ]);
}

async function read(file: File): Promise<PickedPhoto> {
  const picture = await createImageBitmap(file);
  const scale = scaleOf(picture);
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  const context = canvas.getContext('2d')!;
  context.fillStyle = '#fff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  picture.close();
  const data = canvas.toDataURL('image/jpeg', 0.88).split(',')[1]!;
  return { data, width: canvas.width, height: canvas.height, fileSize: Math.floor(data.length * 0.75) };
}
