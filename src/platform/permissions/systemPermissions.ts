import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { Alert } from 'react-native';
import { check, checkNotifications, request, requestNotifications } from 'react-native-permissions';
import {
  ANDROID_PERMISSON_ACCESS_COURSE_LOCATION,
  ANDROID_PERMISSON_ACCESS_FINE_LOCATION,
  type PermissionRationale,
  type PermissionStatus,
  type SystemPermission,
} from './AppPermission';

/** Whoever shares their precise location shares the approximate one, too, and that alone will do. */
export const checkPermission = (permission: SystemPermission): Promise<PermissionStatus> =>
  check(
    permission === ANDROID_PERMISSON_ACCESS_FINE_LOCATION
      ? ANDROID_PERMISSON_ACCESS_COURSE_LOCATION
      : permission,
  );

export const requestPermission = (
  permission: SystemPermission,
  rationale: PermissionRationale,
): Promise<PermissionStatus> =>
  permission === ANDROID_PERMISSON_ACCESS_FINE_LOCATION
    ? requestAndroidLocationOnce(rationale)
    : request(permission, rationale);

let asking: Promise<PermissionStatus> | undefined;

/** Several parts of a page may want to know at the same time, and each would have Android ask. */
function requestAndroidLocationOnce(rationale: PermissionRationale) {
  asking ??= requestAndroidLocation(rationale).finally(() => {
    asking = undefined;
  });
  return asking;
}

/** Android answers only to who asks for both locations at once, and lets the customer choose between them. */
async function requestAndroidLocation(rationale: PermissionRationale): Promise<PermissionStatus> {
  const before = await getForegroundPermissionsAsync();
  const isRefusedOnce = before.status === 'denied' && before.canAskAgain;
  if (isRefusedOnce && !(await explain(rationale))) return 'denied';
  const { granted, canAskAgain } = await requestForegroundPermissionsAsync();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

/** Tells whether the customer wants to be asked. */
const explain = ({ title, message, buttonPositive, buttonNegative }: PermissionRationale) =>
  new Promise<boolean>((resolve) => {
    const buttons = [
      { text: buttonNegative, onPress: () => resolve(false) },
      { text: buttonPositive, onPress: () => resolve(true) },
    ];
    Alert.alert(title, message, buttons, { cancelable: false });
  });

export const checkNotificationPermission = async (): Promise<PermissionStatus> =>
  (await checkNotifications()).status;

export const requestNotificationPermission = async (): Promise<PermissionStatus> =>
  (await requestNotifications(['alert', 'badge', 'sound'])).status;
