import { Toast } from 'framework/ui-kit/Toast';

/** Gives a choice to the form that asked for it. A picker that a notification has opened has none: the user reads so. */
export function handBack<Choice extends unknown[]>(
  take: ((...choice: Choice) => void) | undefined,
  ...choice: Choice
) {
  if (take) take(...choice);
  else Toast.info('没有正在填写的表单，所选内容没有保存');
}
