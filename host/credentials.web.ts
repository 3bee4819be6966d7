/**
 * The password lies in the browser's database encrypted with a key that scripts can use but not read.
 */
const STORE = 'credentials';

/**
 * Stored as one record, because the data can only be decrypted with the key and `iv` it was
 * encrypted with.
 */
interface Saved {
  key: CryptoKey;
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/**
 * The store is created in the upgrade, which runs before the request succeeds, and only where the
 * database doesn't exist yet.
 */
async function open(mode: IDBTransactionMode) {
  const request = indexedDB.open('korlo', 1);
  request.onupgradeneeded = () => request.result.createObjectStore(STORE);
  const database = await settled(request);
  return database.transaction(STORE, mode).objectStore(STORE);
}

export const credentials = {
  async read(): Promise<string | undefined> {
    const saved: Saved | undefined = await settled((await open('readonly')).get('password'));
    if (!saved) return undefined;
    const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: saved.iv }, saved.key, saved.data);
    return new TextDecoder().decode(plain);
  },
  async save(password: string): Promise<void> {
    // `false` keeps the key from being exported. Each save makes a new key and `iv` and replaces
    // the earlier record.
    const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ]);
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(password);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, text);
    // Opened only after the encryption: a transaction ends by itself when it has no requests, and
    // wouldn't last through that wait.
    await settled((await open('readwrite')).put({ key, iv, data } satisfies Saved, 'password'));
  },
  async clear(): Promise<void> {
    await settled((await open('readwrite')).delete('password'));
  },
};
