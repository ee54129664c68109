import { clearKeychain } from '@/core/keychain/clearKeychain';
import { VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE } from '@/core/keychain/keychainServices';
import type { Session } from '@/core/session/types';
import { readPasscodeSignInInfo } from './readPasscodeSignInInfo';

/** A customer without a passcode must not come back to the passcode of whoever was here before. */
export async function dropRecordOfAnother({ passcodeUserEmail }: Session): Promise<void> {
  const info = await readPasscodeSignInInfo();
  if (!info || info.passcode_login_email === passcodeUserEmail) return;
  await clearKeychain(VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE).catch(() => {});
}
