import { DeviceEventEmitter, NativeEventEmitter, NativeModules, Platform } from 'react-native';

export interface EnvironmentEntry {
  id: string;
  name: string;
  default: boolean;
}

const { ESManager } = NativeModules;

export const DefaultEnv: string | undefined = ESManager?.DEFAULT_ENV;

/** Offers the host the environments, and hears of each that the user switches to. */
export function EnvRegister(entries: EnvironmentEntry[], onSwitch: (entry: { id: string }) => void) {
  if (!ESManager) return;
  const events = Platform.OS === 'ios' ? new NativeEventEmitter(ESManager) : DeviceEventEmitter;
  events.addListener('envswitch', onSwitch as (payload: unknown) => void);
  ESManager.config(entries);
}
