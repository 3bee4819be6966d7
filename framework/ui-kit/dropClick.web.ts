const swallow = (event: Event) => event.stopPropagation();

/** Called when a drag ends: the click that the browser sends after it presses nothing. */
export function dropClick() {
  window.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
}
