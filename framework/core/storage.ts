import AsyncStorage from '@react-native-async-storage/async-storage';

/** What the app keeps on the device; the remembered password lies in the credential store instead. */
type StorageKey =
  'oauth' | 'account' | 'remeberMe' | 'privacyChecked' | 'notFirst' | 'location' | `isEnter${string}`;

interface Saved {
  data: unknown;
  /** The moment after which the record counts as gone; null for never. */
  until: number | null;
}

const name = (key: StorageKey) => `korlo/${key}`;

/** What was read or written in this run. */
const known = new Map<StorageKey, Saved>();

const isOver = ({ until }: Saved) => until !== null && Date.now() >= until;

export async function getStore<T>(key: StorageKey): Promise<T | undefined> {
  try {
    const text = await AsyncStorage.getItem(name(key));
    if (!text) return undefined;
    const record = JSON.parse(text) as Saved;
    known.set(key, record);
    if (!isOver(record)) return record.data as T;
    await clearStore(key);
  } catch {
    // An unreadable record is a missing one.
  }
  return undefined;
}

/** `expires` is a lifetime in milliseconds; without it the record stays until it is cleared. */
export async function setStore(key: StorageKey, data: unknown = '', expires?: number | null): Promise<void> {
  const record: Saved = { data, until: expires == null ? null : Date.now() + expires };
  known.set(key, record);
  await AsyncStorage.setItem(name(key), JSON.stringify(record));
}

export function clearStore(key: StorageKey): Promise<void> {
  known.delete(key);
  return AsyncStorage.removeItem(name(key));
}

/** Makes the records ready for `getStoreSync`. */
export const preloadStore = (keys: readonly StorageKey[]) => Promise.all(keys.map((key) => getStore(key)));

/** A record that was read or written before in this run. */
export function getStoreSync<T>(key: StorageKey): T | undefined {
  const record = known.get(key);
  return record && !isOver(record) ? (record.data as T) : undefined;
}
