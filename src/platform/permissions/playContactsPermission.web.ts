import type { PermissionRationale, PermissionStatus } from './PermissionStatus';

const STORAGE_KEY = 'played-contacts-permission';
/** Android stops asking after this many. Here they are forgotten with the page. */
const MOST_REFUSALS = 2;

let refusals = 0;

export function checkPlayedContactsPermission(): PermissionStatus {
  if (localStorage.getItem(STORAGE_KEY)) return 'granted';
  return refusals < MOST_REFUSALS ? 'denied' : 'blocked';
}

/** A plain question plays the system's. */
export function askForPlayedContacts({ title, message }: PermissionRationale) {
  if (checkPlayedContactsPermission() !== 'denied') return;
  if (window.confirm(`${title}\n\n${message}`)) localStorage.setItem(STORAGE_KEY, 'granted');
  else refusals += 1;
}
