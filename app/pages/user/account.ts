import type { UploadedPhoto } from '../../services/uploadService';

/** The photo that a record holds as JSON text. */
export function photoOf(text: string | null | undefined): UploadedPhoto | undefined {
  try {
    const photo = JSON.parse(text || 'null') as UploadedPhoto | null;
    return photo?.url ? photo : undefined;
  } catch {
    return undefined;
  }
}

export const regionText = (...names: (string | null | undefined)[]) => names.filter(Boolean).join('');
