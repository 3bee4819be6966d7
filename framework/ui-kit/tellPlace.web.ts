/**
 * A browser's list that was hidden under another screen takes itself to stand at its top, and would draw the
 * rows there. Called with its layout when it shows again.
 */
export function tellPlace(layout: { target?: HTMLElement }) {
  layout.target?.dispatchEvent(new Event('scroll'));
}
