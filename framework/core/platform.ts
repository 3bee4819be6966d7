import { Platform } from 'react-native';

export const isWeb = Platform.OS === 'web';

/** The running system as the backend names it. */
export const platformName: string = Platform.OS;
