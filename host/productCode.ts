import { Platform } from 'react-native';
import { getAppInfos } from './appInfo';

const platformCodes: Partial<Record<typeof Platform.OS, string>> = { ios: '01', android: '02' };

export const getPlatformCode = () => platformCodes[Platform.OS] ?? '00';

let appType = { key: '01', value: '商城app' };

export const getAppType = () => appType;
export const setAppType = (key: string, value: string) => {
  appType = { key, value };
};

/** The kind of app, the platform and the channel in one code. */
export const getPcode = () => appType.key + getPlatformCode() + getAppInfos().channelCode;
