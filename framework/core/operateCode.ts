const alphabet = '1234567890abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';

/** The id of a change, made once for each opened form: the backend carries out a repeated one only once. */
export const newOperateCode = () =>
  Date.now() +
  Array.from({ length: 19 }, () => alphabet[Math.round(Math.random() * (alphabet.length - 1))]).join('');
