import { agent } from 'framework/core/agent';
import { bodyOf } from 'framework/core/request';
import type { PickedPhoto } from 'host/photoPicker';

/** A photo that the backend has stored. */
export interface UploadedPhoto {
  name: string;
  url: string;
}

const urlsOf = (photos: readonly UploadedPhoto[]) => photos.map(({ url }) => url).join();

/** Each photo is uploaded once: two records with the same ones are the same record. */
export const areSamePhotos = (some: readonly UploadedPhoto[], others: readonly UploadedPhoto[]) =>
  urlsOf(some) === urlsOf(others);

const fileType = (data: string) => /\/([a-z]+);base64/i.exec(data)?.[1] ?? 'png';

/** So long nothing may be heard of a photo. */
const LONGEST_WAIT_MS = 120_000;

/** What stops an upload, and hears how much of it has been sent, of 100. */
export interface Sending {
  signal?: AbortSignal;
  onSent?: (percent: number) => void;
}

/** Stores a photo under a name that begins with the feature's `ossPath`, such as "order_". */
export async function uploadPhoto(
  photo: PickedPhoto,
  ossPath: string,
  { signal, onSent = () => {} }: Sending = {},
): Promise<UploadedPhoto> {
  const fileName = `${ossPath}${Date.now()}.${fileType(photo.data)}`;
  const request = agent.post('/api/upload/base64').waitUpTo(LONGEST_WAIT_MS).stopWith(signal).onSent(onSent);
  const reply = await bodyOf<Record<string, string> | null>(request.send({ ...photo, ossPath, fileName }));
  const stored = Object.entries(reply ?? {}).at(-1);
  if (!stored) throw new Error('no file in the reply');
  const [name, url] = stored;
  return { name, url };
}
