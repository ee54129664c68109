import { clearKeychain } from '@/core/keychain/clearKeychain';
import { VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE } from '@/core/keychain/keychainServices';
import {
  USER_AUTH_EMAIL,
  USER_AUTH_PHONE_NUMBER,
  USER_PREFERRED_FIRST_NAME,
} from '@/core/passcodeSignIn/signInDetails';
import { deleteItemFromAsyncStorage } from '@/core/storage/asyncStorage';
import { vantuStore } from '@/core/store/vantuStore';
import { signOut } from './signOut';

const DETAILS = [USER_AUTH_EMAIL, USER_AUTH_PHONE_NUMBER, USER_PREFERRED_FIRST_NAME];

/** Signs out, and takes away what would let the customer back in by passcode. */
export async function forgetReturningCustomer(): Promise<void> {
  const jobs = [
    clearKeychain(VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE, vantuStore.store.dispatch),
    ...DETAILS.map(deleteItemFromAsyncStorage),
    signOut(),
  ];
  // Whatever can't be removed, the customer still gets out.
  await Promise.allSettled(jobs);
}
