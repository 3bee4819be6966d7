/** A browser asks by itself once the camera is opened. */
export const hasCameraAuth = async (): Promise<boolean | undefined> => undefined;
