import { baseLogger } from '@/core/logger/baseLogger';
import { getSession } from '@/core/session/getSession';
import { loginWithPasscodeAndSetSession } from '@/core/session/loginWithPasscodeAndSetSession';
import { useLazySelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';

const logger = baseLogger.extend('SUBMIT_PASSCODE');

interface NewPasscode {
  passcode: string;
  /** As whom the passcode signs in, where the session doesn't know it yet. */
  username?: string;
}

/** Gives a function that signs in with a passcode that was just set. */
export function useSubmitPasscode() {
  const getDeviceFingerprint = useLazySelector(selectDeviceFingerprint);
  return async ({ passcode, username }: NewPasscode) => {
    try {
      if (!(await getSession())) throw new Error("Couldn't get session after setting passcode");
      return await loginWithPasscodeAndSetSession({
        passcode,
        username,
        deviceFingerprint: getDeviceFingerprint(),
      });
    } catch (error) {
      logger.error('Error encountered while trying set a new passcode', { error });
      throw error;
    }
  };
}
