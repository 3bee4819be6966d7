/** A random identifier in the form of a version-4 UUID. */
export function getUUID(): string {
  let seed = Date.now();
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.trunc((seed + Math.random() * 16) % 16);
    seed = Math.floor(seed / 16);
    return (place === 'x' ? digit : (digit & 3) | 8).toString(16);
  });
}
