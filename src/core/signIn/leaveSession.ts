import { resetSegmentAnalytics } from '@/core/analytics/segmentClient';
import { clearKeychain } from '@/core/keychain/keychainItems';
import { VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE } from '@/core/keychain/keychainServices';
import { clearSession, forgetClosedSession, leaveSessionClosed } from '@/core/session/heldSession';
import { hideErrorModal, showErrorModal } from '@/core/store/slices/appSlice';
import { selectIsPageCovered } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { addStrings } from '@/core/strings/stringTable';
import { templateTs1 } from '@/core/strings/templateTs1';
import { deleteCustomerFiles } from '@/platform/customerFiles';
import { hasTabs } from '@/platform/hasTabs';
import { disableBiometricUnlock } from './biometricUnlock';
import { forgetUse } from './lastUse';
import { forgetSignInDetails } from './signInDetails';
import { signInStatusChanged } from './signInStatusSlice';

addStrings({
  sessionEndedHeader: 'Please sign in again',
  sessionEndedBody: 'Your session has ended. Sign in with your phone number to continue.',
});

/*
 * The ways of leaving a session. Each forgets what the one before it does, and more:
 *
 * - `lockApp`: a finger or face opens the app again, where it was. Nothing is forgotten.
 * - `requirePasscode`: the passcode comes next, or the welcome screen for whoever has none here. The
 *   session is forgotten; the device keeps the record that a passcode opens, and whom to greet. A browser's
 *   other tabs ask for the passcode over their pages: the customer may have something under way there.
 * - `signOut`: the welcome screen comes next, now and at the next start. The device forgets all of it.
 * - `leaveEndedSession`: the same, for a session that the identity provider has ended. The record holds
 *   that session's own refresh token, so the passcode can't help either; the customer is told what can.
 *
 * Whoever breaks off a sign-up was never let in: there `clearSession` alone is enough.
 */

export function lockApp() {
  vantuStore.store.dispatch(signInStatusChanged('locked'));
}

export async function requirePasscode(): Promise<void> {
  const cleared = hasTabs ? leaveSessionClosed() : clearSession();
  vantuStore.store.dispatch(signInStatusChanged('passcodeRequired'));
  await cleared;
}

/** Works at once and without the network. Whatever can't be removed, the customer still gets out. */
export async function signOut(): Promise<void> {
  const { dispatch, getState } = vantuStore.store;
  // What failed meanwhile waits for the customer, and is nobody else's business.
  if (selectIsPageCovered(getState())) dispatch(hideErrorModal());
  void resetSegmentAnalytics();
  await Promise.allSettled([
    clearSession(),
    forgetClosedSession(),
    forgetUse(),
    disableBiometricUnlock(),
    clearKeychain(VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE, dispatch),
    forgetSignInDetails(),
    deleteCustomerFiles(),
  ]);
}

export const explainEndedSession = () => ({
  headerText: templateTs1('sessionEndedHeader'),
  subheaderText: templateTs1('sessionEndedBody'),
});

export async function leaveEndedSession(): Promise<void> {
  const left = signOut();
  vantuStore.store.dispatch(showErrorModal(explainEndedSession()));
  await left;
}
