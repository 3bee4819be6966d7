import { waitingForPhotos } from 'app/components/photos/useUploads';
import type { FormErrors } from 'framework/ui-kit/Form';
import { Toast } from 'framework/ui-kit/Toast';

/** Says what is wrong with the first field that failed. */
export function showFormError(errors: FormErrors | null | undefined) {
  const messages = Object.values(errors ?? {}).map((field) => field.errors?.at(-1)?.message);
  const first = messages.find(Boolean);
  if (first) Toast.info(first);
}

/** The problem of photos that are missing, unless they are still on their way. */
export const missingPhoto = (text: string) => () => waitingForPhotos() ?? text;
