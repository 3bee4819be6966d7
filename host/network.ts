import { NativeModules } from 'react-native';

/** How the phone is connected: "wifi", "ethernet", "cellular" or the like. */
export const getConnectionType = async (): Promise<string | undefined> =>
  NativeModules.KorloNetwork?.getType();
