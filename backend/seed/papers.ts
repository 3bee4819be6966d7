import { pictureUrl } from '../api';

/** A photo of a paper or card that somebody handed in. */
export const paper = (title: string, ...lines: string[]) => ({
  url: pictureUrl(
    '<svg xmlns="http://www.w3.org/2000/svg" width="600" height="420" viewBox="0 0 600 420">' +
      '<rect width="600" height="420" fill="#cfc6b6"/><rect x="40" y="36" width="520" height="348" rx="10" fill="#fdfbf5"/>' +
      '<rect x="56" y="52" width="488" height="316" rx="4" fill="none" stroke="#b9a274" stroke-width="3"/>' +
      '<g font-family="sans-serif" text-anchor="middle" fill="#4a3d24">' +
      `<text x="300" y="126" font-size="40" font-weight="bold">${title}</text>` +
      lines
        .map((line, place) => `<text x="300" y="${196 + place * 46}" font-size="26">${line}</text>`)
        .join('') +
      '</g><circle cx="470" cy="306" r="40" fill="none" stroke="#c8453b" stroke-width="5" opacity=".7"/></svg>',
  ),
});
