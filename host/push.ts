import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';

/** What the host hands over with a notification; `redirect` is JSON text with a route. */
export interface PushNotice {
  redirect?: unknown;
}

interface PushManager {
  addAliasPromise(alias: { aliasName: string }): Promise<void>;
  deleteAllAliasPromise(): Promise<void>;
}

const manager: PushManager | undefined = NativeModules.PushEventManager;
const event = Platform.OS === 'android' ? 'notificationActionAll' : 'notificationAction';
const ignore = () => {};

export const PushEventManager = {
  addAliasPromise: (alias: { aliasName: string }) => manager?.addAliasPromise(alias).catch(ignore),
  deleteAllAliasPromise: () => manager?.deleteAllAliasPromise().catch(ignore),
};

export const PushEventEmitter = {
  /** Calls the handler with each notification until the returned function is called. */
  notification(handler: (notice: PushNotice) => void) {
    const subscription = DeviceEventEmitter.addListener(event, handler);
    return () => subscription.remove();
  },
};
