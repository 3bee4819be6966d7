import { unpacked } from 'framework/core/unpacked';
import type { UploadedPhoto } from 'framework/core/upload';

/** The photos in a record's text. */
export const photosIn = (text: string | undefined) => unpacked<UploadedPhoto[]>(text, []);
