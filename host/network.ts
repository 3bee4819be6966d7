import { NativeModules } from 'react-native';

/** How the phone is connected: "wifi", "ethernet", "cellular", "none" or the like. */
export const getConnectionType = async (): Promise<string | undefined> =>
  NativeModules.KorloNetwork?.getType();

/** Whether the phone has no connection at all. */
export const isOffline = async () => (await getConnectionType()) === 'none';
