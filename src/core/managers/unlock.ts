/*
 * Takes a locked app to one of two ends: open, or waiting for the passcode. It needs both a passed
 * prompt and a session that opens the whole account.
 */
import { vantuStore } from '@/core/store/vantuStore';
import { delay } from '@/core/time/delay';
import {
  BIOMETRICS_PROMPT_DELAY,
  isBiometricUnlockEnabled,
  unlockWithBiometrics,
} from './biometricUnlock';
import { requirePasscode } from './requirePasscode';
import { getUsableSession } from './restoreSignIn';
import { openApp } from './signIn';

/** Opens the locked app to a finger or face, or else sends the customer to the passcode. */
export async function unlock(onPromptChange: (isShown: boolean) => void) {
  // The session is read only after the prompt has passed; a refusal goes straight to the passcode.
  const session = (await isUnlocked(onPromptChange)) && (await getUsableSession());
  if (session) openApp(session);
  else requirePasscode();
}

async function isUnlocked(onPromptChange: (isShown: boolean) => void): Promise<boolean> {
  // Without biometric unlock there is no delay and no prompt, and onPromptChange is never called.
  if (!(await isBiometricUnlockEnabled())) return false;
  await delay(BIOMETRICS_PROMPT_DELAY);
  onPromptChange(true);
  const isOpen = await unlockWithBiometrics(vantuStore.store.dispatch);
  onPromptChange(false);
  return isOpen;
}
