import { useSignInRefusal } from '@/components/codeEntry/useSignInRefusal';
import { useAuthenticationCommandSetPasscodeMutation } from '@/core/authUser/authUserCommands';
import { baseLogger } from '@/core/logger/baseLogger';
import { getSession } from '@/core/session/getSession';
import { loginWithPasscodeAndSetSession } from '@/core/session/loginWithPasscodeAndSetSession';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRouteByUserStatus } from '../useRouteByUserStatus';
import { useBackToWelcomeDialog } from '../useSignInNavigation';
import { PasscodeChoicePage } from './PasscodeChoicePage';
import { useClaimAccount } from './useClaimAccount';
import { usePasscodeChoice } from './usePasscodeChoice';
import '../passcode/strings';

const logger = baseLogger.extend('Onboarding');

export const SetPasscodeScreen = () => <PasscodeChoicePage {...useSetPasscode()} />;

/** Keeps the passcode that the customer chose, and signs in with it. */
function useSetPasscode() {
  const [setPasscode] = useAuthenticationCommandSetPasscodeMutation();
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const dispatch = useAppDispatch();
  const routeByUserStatus = useRouteByUserStatus({ logger, done: 'passcode set' });
  const showBackToWelcome = useBackToWelcomeDialog('SetPasscodeScreenErrorModal');
  const { isClaiming, claim } = useClaimAccount();

  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType: 'passcode',
    wrongText: templateTs1('passcodeErrorText'),
    notCheckedText: templateTs1('passcodeNotSavedText'),
    showError: () => dispatch(showErrorModal()),
  });

  const choice = usePasscodeChoice({
    save: async (passcode) => {
      if (isClaiming) {
        await claim(passcode).catch((error) => {
          logger.error('Error while trying to claim an unauthenticated user', { error });
          showBackToWelcome();
        });
        return;
      }
      const { auth_properties } = await setPasscode({ passcode }).unwrap();
      if (!(await getSession())) {
        showBackToWelcome();
        return;
      }
      const { username } = auth_properties;
      await routeByUserStatus(
        await loginWithPasscodeAndSetSession({ passcode, username, deviceFingerprint }),
      );
    },
    explain: (error) => {
      logger.error('Error encountered while trying set a new passcode', { error });
      return explain(error);
    },
  });
  return { choice, lockedAccountModal };
}
