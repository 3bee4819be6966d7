import { router } from 'app/router/router';
import type { PickedPhoto } from 'host/photoPicker';
import { useEffect, useRef, useState } from 'react';
import { useLeaveGuard } from '../form/useLeaveGuard';
import type { PhotoTarget } from './storePhoto';
import { pickPhoto, storePhoto } from './storePhoto';

/** A photo on its way to the backend, or one that didn't get there. */
export interface Upload {
  id: number;
  picture: string;
  /** Of 100. */
  sent: number;
  failed: boolean;
  retry: () => void;
  stop: () => void;
}

interface Awaited {
  screen?: string;
  failed: boolean;
  isHidden: () => boolean;
}

let lastId = 0;

/** What every form still waits for, by the upload's own key. */
const all = new Map<AbortController, Awaited>();

/** Why the form that shows can't be saved yet: it would be without a photo that the user has taken. */
export function waitingForPhotos(): string | undefined {
  const screen = router.current()?.key;
  const mine = [...all.values()].filter((upload) => upload.screen === screen && !upload.isHidden());
  if (mine.some(({ failed }) => !failed)) return '图片上传中，请稍后再保存';
  return mine.length ? '有图片上传失败，请重试或删除' : undefined;
}

const pictureOf = ({ uri, data }: PickedPhoto) =>
  uri ?? (data.startsWith('data:') ? data : `data:image/jpeg;base64,${data}`);

interface UploadsOptions extends PhotoTarget {
  /** The form doesn't wait for these now. */
  hidden?: boolean;
}

/** `take` lets the user take or choose a photo, and sends it while the user goes on. What is on its way ends with the form. */
export function useUploads({ ossPath, hideLibraryButton, hidden = false, onUpload }: UploadsOptions) {
  const [uploads, setUploads] = useState<readonly (Upload & { key: AbortController })[]>([]);
  const mine = useRef(new Set<AbortController>()).current;
  // The form may have changed by the time the photo is stored.
  const latest = useRef({ onUpload, hidden });
  latest.current = { onUpload, hidden };

  useLeaveGuard(() => !hidden && mine.size > 0);

  const end = (key: AbortController) => {
    mine.delete(key);
    all.delete(key);
    key.abort();
  };
  useEffect(() => () => mine.forEach(end), []);

  const add = (photo: PickedPhoto, screen?: string) => {
    const key = new AbortController();
    const isHidden = () => latest.current.hidden;
    const change = (changes: Partial<Upload>) =>
      setUploads((list) => list.map((upload) => (upload.key === key ? { ...upload, ...changes } : upload)));
    const remove = () => {
      end(key);
      setUploads((list) => list.filter((upload) => upload.key !== key));
    };
    const send = async () => {
      if (all.get(key)?.failed === false) return;
      all.set(key, { screen, failed: false, isHidden });
      change({ sent: 0, failed: false });
      const stored = await storePhoto(photo, ossPath, {
        signal: key.signal,
        onSent: (sent) => change({ sent }),
      });
      if (key.signal.aborted) return;
      if (!stored) {
        all.set(key, { screen, failed: true, isHidden });
        return change({ failed: true });
      }
      remove();
      latest.current.onUpload?.(stored);
    };
    mine.add(key);
    const id = ++lastId;
    const picture = pictureOf(photo);
    setUploads((others) => [
      ...others,
      { id, key, picture, sent: 0, failed: false, retry: () => void send(), stop: remove },
    ]);
    void send();
  };

  const take = () => {
    const screen = router.current()?.key;
    pickPhoto(hideLibraryButton, (photo) => add(photo, screen));
  };
  return { uploads, take };
}
