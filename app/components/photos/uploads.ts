/** A photo on its way, and the screen whose form it belongs to. */
export interface Upload {
  sending: AbortController;
  screen?: string;
}

const uploads = new Set<Upload>();

/** Counts the upload until the returned step is taken, which also stops it. */
export function countUpload(upload: Upload) {
  uploads.add(upload);
  return () => {
    uploads.delete(upload);
    upload.sending.abort();
  };
}

/** Whether a form still waits for a photo: saved now, it would be without it. */
export const isUploading = (screen?: string) => [...uploads].some((upload) => upload.screen === screen);
