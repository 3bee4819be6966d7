import type { EnvironmentEntry } from './environment';

// The page's own host is the backend's, so a browser has no environment to switch.
export const DefaultEnv: string | undefined = undefined;

export function EnvRegister(_entries: EnvironmentEntry[], _onSwitch: (entry: { id: string }) => void) {}
