/*
 * Builds small SVG pictures as strings: the two sides of an identity card and a captcha. Both
 * functions pass their markup to pictureUrl; idCopy wraps the result with a file name as JSON
 * text, while captchaPicture returns it as it is.
 */
import { pictureUrl } from '../api';

/** A drawn side of somebody's identity card, as a stored photo's JSON text. */
export const idCopy = (side: 'front' | 'back', name: string) => {
  const face =
    '<path d="M64 58q0-18 16-18t16 18-16 20-16-20M52 106q0-24 28-24t28 24z" fill="#9fb3c4"/>' +
    `<text x="16" y="44" font-size="14">${name}</text><path d="M16 60h32M16 74h26M16 88h30" stroke="#b8c6d2" stroke-width="5"/>`;
  const emblem =
    '<circle cx="32" cy="44" r="16" fill="#d9b56a"/><text x="53" y="48" font-size="11">居民身份证</text>' +
    '<path d="M30 78h72M30 92h52" stroke="#b8c6d2" stroke-width="5"/>';
  const picture =
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120" font-family="sans-serif" fill="#44566a">' +
    `<rect width="120" height="120" fill="#e7eef3"/>${side === 'front' ? face : emblem}</svg>`;
  return JSON.stringify({ name: `user_${side}.svg`, url: pictureUrl(picture) });
};

/** The digits as the captcha shows them. */
export const captchaPicture = (digits: string) => {
  // Digits stand 23 units apart from x = 14, so four land at 14, 37, 60 and 83; a fifth would
  // start at 106 and run out of the 110 wide picture. Each tilts about its own x.
  const drawn = [...digits]
    .map(
      (digit, place) =>
        `<text x="${14 + place * 23}" y="${place % 2 ? 31 : 27}" transform="rotate(${place % 2 ? 8 : -9} ${14 + place * 23} 24)">${digit}</text>`,
    )
    .join('');
  const picture =
    '<svg xmlns="http://www.w3.org/2000/svg" width="110" height="40" viewBox="0 0 110 40">' +
    '<rect width="110" height="40" fill="#f4efe6"/><path d="M0 30Q28 4 55 22T110 12M0 10Q40 38 110 26" ' +
    'fill="none" stroke="#cdb68a"/><g font-family="Georgia,serif" font-size="26" font-weight="bold" ' +
    `fill="#6b5326">${drawn}</g></svg>`;
  return pictureUrl(picture);
};
