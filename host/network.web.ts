/** Not every browser tells. */
export const getConnectionType = async (): Promise<string | undefined> =>
  (navigator as { connection?: { type?: string } }).connection?.type;

/**
 * Being on any network counts as online, whether or not it reaches the internet.
 */
export const isOffline = async () => !navigator.onLine;
