import * as Keychain from 'react-native-keychain';
import { check, PERMISSIONS, type PermissionStatus, request } from 'react-native-permissions';

/** The kind of fingerprint or face recognition enrolled on the device, or null. */
export const getBiometryType = (): Promise<string | null> => Keychain.getSupportedBiometryType();

/** Android: whether secrets lie in secure hardware. */
export async function hasSecureHardware(isBoundToBiometrics: boolean): Promise<boolean> {
  const level = await Keychain.getSecurityLevel({
    accessControl: isBoundToBiometrics ? Keychain.ACCESS_CONTROL.BIOMETRY_CURRENT_SET : undefined,
  });
  return level === Keychain.SECURITY_LEVEL.SECURE_HARDWARE;
}

/** iOS: whether the device can ask for a face, a fingerprint or its passcode. */
export const canAuthenticate = (): Promise<boolean> =>
  Keychain.canImplyAuthentication({
    authenticationType: Keychain.AUTHENTICATION_TYPE.DEVICE_PASSCODE_OR_BIOMETRICS,
  });

export const checkFaceId = (): Promise<PermissionStatus> => check(PERMISSIONS.IOS.FACE_ID);
export const requestFaceId = (): Promise<PermissionStatus> => request(PERMISSIONS.IOS.FACE_ID);
