import { isWeb } from '@/platform/os';
import {
  AppPermission,
  type PermissionRationale,
  type PermissionStatus,
  type SystemPermission,
} from './AppPermission';

const STATUS_OF: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

export async function checkPermission(permission: SystemPermission): Promise<PermissionStatus> {
  if (permission === AppPermission.READ_CONTACTS) {
    return isWeb() ? 'unavailable' : checkPlayedContactsPermission();
  }
  const name = permission === AppPermission.CAMERA ? 'camera' : 'geolocation';
  return STATUS_OF[(await navigator.permissions.query({ name })).state];
}

/** A browser asks only when the thing itself is used. */
export async function requestPermission(
  permission: SystemPermission,
  rationale: PermissionRationale,
): Promise<PermissionStatus> {
  if (permission === AppPermission.CAMERA) await askForCamera();
  else if (permission === AppPermission.LOCATION) await askForLocation();
  // No browser hands out contacts. Where the app plays a phone, it plays the question too.
  else if (!isWeb()) askForPlayedContacts(rationale);
  return checkPermission(permission);
}

export const checkNotificationPermission = async (): Promise<PermissionStatus> =>
  'Notification' in window ? notificationStatus(Notification.permission) : 'unavailable';

export const requestNotificationPermission = async (): Promise<PermissionStatus> =>
  'Notification' in window
    ? notificationStatus(await Notification.requestPermission())
    : 'unavailable';

const notificationStatus = (permission: NotificationPermission) =>
  STATUS_OF[permission === 'default' ? 'prompt' : permission];

async function askForCamera(): Promise<void> {
  const stream = await navigator.mediaDevices.getUserMedia({ video: true }).catch(() => undefined);
  for (const track of stream?.getTracks() ?? []) track.stop();
}

const askForLocation = () =>
  new Promise<void>((resolve) => {
    navigator.geolocation.getCurrentPosition(
      () => resolve(),
      () => resolve(),
    );
  });

const STORAGE_KEY = 'played-contacts-permission';

/** Android stops asking after this many. Here they are forgotten with the page. */
const MOST_REFUSALS = 2;

let refusals = 0;

function checkPlayedContactsPermission(): PermissionStatus {
  if (localStorage.getItem(STORAGE_KEY)) return 'granted';
  return refusals < MOST_REFUSALS ? 'denied' : 'blocked';
}

/** A plain question plays the system's. */
function askForPlayedContacts({ title, message }: PermissionRationale) {
  if (checkPlayedContactsPermission() !== 'denied') return;
  if (window.confirm(`${title}\n\n${message}`)) localStorage.setItem(STORAGE_KEY, 'granted');
  else refusals += 1;
}
