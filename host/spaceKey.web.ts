/** The space bar presses what has the focus. The runtime sees to buttons alone. */
const pressed = ['checkbox', 'radio', 'tab', 'menuitem'].map((role) => `[role=${role}]`).join();

document.addEventListener('keydown', (event) => {
  const { key, target, repeat } = event;
  if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
  // The page would scroll.
  event.preventDefault();
  if (!repeat) target.click();
});
