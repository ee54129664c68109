/** A browser recognises neither fingers nor faces for us. */
export const getBiometryType = async (): Promise<string | null> => null;
export const hasSecureHardware = async (_isBoundToBiometrics: boolean): Promise<boolean> => false;
export const canAuthenticate = async (): Promise<boolean> => false;
export const checkFaceId = async (): Promise<string> => 'unavailable';
export const requestFaceId = async (): Promise<string> => 'unavailable';
