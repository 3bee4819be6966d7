import { router } from 'app/router/router';
import type { PickedPhoto } from 'host/photoPicker';
import { useEffect, useRef, useState } from 'react';
import type { PhotoTarget } from './storePhoto';
import { pickPhoto, storePhoto } from './storePhoto';

/** A photo on its way to the backend. */
export interface Upload {
  picture: string;
  /** Of 100. */
  sent: number;
  sending: AbortController;
}

/** The uploads of every form, with the screen that the form stands in. */
const all = new Map<AbortController, string | undefined>();

/** Whether a form still waits for a photo: saved now, it would be without it. */
export const isUploading = (screen?: string) => [...all.values()].some((other) => other === screen);

const pictureOf = ({ uri, data }: PickedPhoto) =>
  uri ?? (data.startsWith('data:') ? data : `data:image/jpeg;base64,${data}`);

/** `take` lets the user take or choose a photo, and sends it while the user goes on. What is on its way ends with the form. */
export function useUploads({ ossPath, hideLibraryButton, onUpload }: PhotoTarget) {
  const [uploads, setUploads] = useState<readonly Upload[]>([]);
  const mine = useRef(new Set<AbortController>()).current;
  // The form may have changed by the time the photo is stored.
  const latest = useRef(onUpload);
  latest.current = onUpload;

  useEffect(
    () => () => {
      for (const sending of mine) sending.abort();
    },
    [],
  );

  const send = async (photo: PickedPhoto, screen?: string) => {
    const sending = new AbortController();
    const isOther = (upload: Upload) => upload.sending !== sending;
    mine.add(sending);
    all.set(sending, screen);
    setUploads((others) => [...others, { picture: pictureOf(photo), sent: 0, sending }]);

    const onSent = (sent: number) =>
      setUploads((list) => list.map((upload) => (isOther(upload) ? upload : { ...upload, sent })));
    const stored = await storePhoto(photo, ossPath, { signal: sending.signal, onSent });

    mine.delete(sending);
    all.delete(sending);
    setUploads((list) => list.filter(isOther));
    if (stored) latest.current?.(stored);
  };

  const take = () => {
    const screen = router.current()?.key;
    pickPhoto(hideLibraryButton, (photo) => void send(photo, screen));
  };
  return { uploads, take };
}
