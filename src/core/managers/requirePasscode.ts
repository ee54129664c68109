import { clearSession } from '@/core/session/heldSession';
import { customerLeft } from '@/core/store/customerLeft';
import { vantuStore } from '@/core/store/vantuStore';
import { signInStatusChanged } from './signInStatusSlice';

/** Shuts the signed-in app and forgets what it showed, until the customer gives the passcode. */
export function requirePasscode() {
  vantuStore.store.dispatch(customerLeft());
  vantuStore.store.dispatch(signInStatusChanged('passcodeRequired'));
}

/** The same for a session that the identity provider no longer accepts. */
export async function giveUpSession() {
  const cleared = clearSession();
  vantuStore.store.dispatch(signInStatusChanged('passcodeRequired'));
  await cleared;
}
