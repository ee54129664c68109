import { getPasscodeSignInAsyncStorageObject } from '@/core/passcodeSignIn/getPasscodeSignInAsyncStorageObject';
import { getPasscodeSignInKeychainObject } from '@/core/passcodeSignIn/getPasscodeSignInKeychainObject';

export type PasscodeSignInInfo = NonNullable<Awaited<ReturnType<typeof readPasscodeSignInInfo>>>;

/** The record that lets a customer back in by passcode, and whom to greet; nothing without a record. */
export async function readPasscodeSignInInfo() {
  try {
    const [record, details] = await Promise.all([
      getPasscodeSignInKeychainObject(),
      getPasscodeSignInAsyncStorageObject(),
    ]);
    return { ...details, ...record };
  } catch {
    return undefined;
  }
}
