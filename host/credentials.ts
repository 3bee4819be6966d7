import { NativeModules } from 'react-native';

/** The device's protected store (keychain, keystore) for the remembered password. */
export const credentials = {
  async read(): Promise<string | undefined> {
    return (await NativeModules.KorloCredentials?.read()) ?? undefined;
  },
  async save(password: string): Promise<void> {
    await NativeModules.KorloCredentials?.save(password);
  },
  async clear(): Promise<void> {
    await NativeModules.KorloCredentials?.clear();
  },
};
