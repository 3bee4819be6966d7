import type { UploadedPhoto } from 'framework/core/upload';

/** The photo that a record holds as JSON text. */
export function photoOf(text: string | null | undefined): UploadedPhoto | undefined {
  try {
    const photo = JSON.parse(text || 'null') as UploadedPhoto | null;
    return photo?.url ? photo : undefined;
  } catch {
    return undefined;
  }
}

/** A region in one word; a municipality, which is its own province, is named once. */
export const regionText = (...names: (string | null | undefined)[]) => [...new Set(names)].join('');
