import { navigationRef } from '@/core/navigation/navigationRef';
import { signOut } from '@/core/signIn/leaveSession';

/** Signs the customer out, and has them sign in again with a code to the number given, as far as one is known. */
export function signInByCode(phoneNumber = '') {
  // The page for it opens over the welcome screen, which only comes once they are signed out.
  const stopWaiting = navigationRef.addListener('state', () => {
    if (navigationRef.getCurrentRoute()?.name !== 'Welcome') return;
    stopWaiting();
    // By then a browser has noted the welcome screen as where Back leads.
    setTimeout(() => navigationRef.navigate('StartPhonePasswordless', { phoneNumber }));
  });
  void signOut();
}
