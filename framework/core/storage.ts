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

export async function getStore<T>(key: StorageKey): Promise<T | undefined> {
  try {
    const text = await AsyncStorage.getItem(name(key));
    if (!text) return undefined;
    const { data, until } = JSON.parse(text) as Saved;
    if (until === null || Date.now() < until) return data as T;
    await AsyncStorage.removeItem(name(key));
  } catch {
    // An unreadable record is a missing one.
  }
  return undefined;
}

/** `expires` is a lifetime in milliseconds; without it the record stays until it is cleared. */
export async function setStore(key: StorageKey, data: unknown = '', expires?: number | null): Promise<void> {
  const record: Saved = { data, until: expires == null ? null : Date.now() + expires };
  await AsyncStorage.setItem(name(key), JSON.stringify(record));
}

export const clearStore = (key: StorageKey): Promise<void> => AsyncStorage.removeItem(name(key));
