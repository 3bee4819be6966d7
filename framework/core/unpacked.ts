import type { UploadedPhoto } from './upload';

/** What a record holds as a JSON text; `none` where that is missing or damaged. */
export function unpacked<Value extends object>(text: string | null | undefined, none: Value): Value {
  try {
    const value: unknown = JSON.parse(text || 'null');
    return value && typeof value === 'object' && Array.isArray(value) === Array.isArray(none)
      ? (value as Value)
      : none;
  } catch {
    return none;
  }
}

/** The photos that a record holds as a JSON text. */
export const photosIn = (text: string | null | undefined) =>
  unpacked<UploadedPhoto[]>(text, []).filter((photo) => photo?.url);
