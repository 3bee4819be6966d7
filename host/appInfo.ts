/*
 * Reads the values from a native module at each call and puts a fixed text in place of each
 * missing one.
 */
import { NativeModules } from 'react-native';

interface HostInfo {
  DefaultChannelCode?: string;
  DefaultChannelValue?: string;
  DevId?: string;
  AppVersion?: string;
  AppVersionName?: string;
}

const info = (): HostInfo => NativeModules.ZOKAAppInfoNoPromissModule ?? {};

/** What the host shell knows of the build and the device. */
export function getAppInfos() {
  const { DefaultChannelCode, DefaultChannelValue, DevId, AppVersion, AppVersionName } = info();
  // Only null and undefined are replaced; an empty text from the host stays.
  return {
    channelCode: DefaultChannelCode ?? '0000',
    channelValue: DefaultChannelValue ?? 'unknow',
    devId: DevId ?? '',
    appVersion: AppVersion ?? '',
    appVersionName: AppVersionName ?? '',
  };
}
