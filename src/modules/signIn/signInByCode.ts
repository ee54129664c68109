import { navigationRef } from '@/core/navigation/navigationRef';
import { signOut } from '@/core/signIn/leaveSession';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { selectIsPageCovered } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';

/**
 * Signs the customer out, and has them sign in again with a code to the number given, as far as one is known. Where the
 * passcode is asked for, anybody may have forgotten it: they see only how the number ends.
 */
export function signInByCode(phoneNumber = '') {
  const state = vantuStore.store.getState();
  const isCustomer = selectSignInStatus(state) === 'signedIn' && !selectIsPageCovered(state);
  const known = isCustomer ? { phoneNumber } : { phoneNumber: '', lastFour: phoneNumber.slice(-4) };
  // The page for it opens over the welcome screen, which only comes once they are signed out.
  const stopWaiting = navigationRef.addListener('state', () => {
    if (navigationRef.getCurrentRoute()?.name !== 'Welcome') return;
    stopWaiting();
    // By then a browser has noted the welcome screen as where Back leads.
    setTimeout(() => navigationRef.navigate('StartPhonePasswordless', known));
  });
  void signOut();
}
