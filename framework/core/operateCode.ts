import { isDeepEqual } from './isDeepEqual';

const alphabet = '1234567890abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';

/** The id of a change: the backend carries out a repeated one only once. */
const newOperateCode = () =>
  Date.now() +
  Array.from({ length: 19 }, () => alphabet[Math.round(Math.random() * (alphabet.length - 1))]).join('');

/**
 * Ids for the saves of one opened form. The same content goes out under the same id however often it is
 * sent; a correction after a lost reply gets its own, or the backend would take it for the first one.
 */
export function operateCodes() {
  let code = newOperateCode();
  let sent: object | undefined;
  return (content?: object) => {
    if (sent && !isDeepEqual(content, sent)) code = newOperateCode();
    sent = content;
    return code;
  };
}
