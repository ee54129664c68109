import { resetSegmentAnalytics } from '@/core/analytics/segmentClient';
import { clearKeychain } from '@/core/keychain/keychainItems';
import { VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE } from '@/core/keychain/keychainServices';
import { clearSession } from '@/core/session/heldSession';
import { deleteItemFromAsyncStorage } from '@/core/storage/asyncStorage';
import { customerLeft } from '@/core/store/customerLeft';
import { vantuStore } from '@/core/store/vantuStore';
import { disableBiometricUnlock } from './biometricUnlock';
import { forgetUse } from './lastUse';
import {
  USER_AUTH_EMAIL,
  USER_AUTH_PHONE_NUMBER,
  USER_PREFERRED_FIRST_NAME,
} from './signInDetails';
import { signInStatusChanged } from './signInStatusSlice';

/*
 * The ways of leaving a session. Each forgets what the one before it does, and more:
 *
 * - `lockApp`: a finger or face opens the app again, where it was. Nothing is forgotten.
 * - `requirePasscode`: the passcode comes next, or the welcome screen for whoever has none here. What
 *   the app held of the customer is forgotten; the device keeps its copy of the session.
 * - `giveUpSession`: the same comes next, but the session is dead, so the device's copy goes too.
 * - `signOut`: the welcome screen comes next. The device also forgets the finger or face, and when the
 *   app was last used. It keeps the record that a passcode opens, and whom to greet.
 * - `forgetReturningCustomer`: the welcome screen comes next, and these go too.
 *
 * Whoever breaks off a sign-up was never let in: there `clearSession` alone is enough.
 */

export function lockApp() {
  vantuStore.store.dispatch(signInStatusChanged('locked'));
}

export function requirePasscode() {
  vantuStore.store.dispatch(customerLeft());
  vantuStore.store.dispatch(signInStatusChanged('passcodeRequired'));
}

/** For a session that the identity provider no longer accepts. */
export async function giveUpSession() {
  const cleared = clearSession();
  vantuStore.store.dispatch(signInStatusChanged('passcodeRequired'));
  await cleared;
}

/** Works at once and without the network. */
export async function signOut(): Promise<void> {
  void resetSegmentAnalytics();
  await Promise.all([clearSession(), forgetUse(), disableBiometricUnlock()]);
}

const DETAILS = [USER_AUTH_EMAIL, USER_AUTH_PHONE_NUMBER, USER_PREFERRED_FIRST_NAME];

export async function forgetReturningCustomer(): Promise<void> {
  const jobs = [
    clearKeychain(VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE, vantuStore.store.dispatch),
    ...DETAILS.map(deleteItemFromAsyncStorage),
    signOut(),
  ];
  // Whatever can't be removed, the customer still gets out.
  await Promise.allSettled(jobs);
}
