import { isEmpty } from './isEmpty';

/** A text put together of what a record holds: phrase`创建人：${name}`. A dash stands for what it lacks. */
export const phrase = (words: TemplateStringsArray, ...held: (string | number | null | undefined)[]) =>
  String.raw({ raw: words }, ...held.map((one) => (isEmpty(one) ? '-' : one)));
