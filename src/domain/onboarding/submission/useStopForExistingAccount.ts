import { useNavigation } from '@react-navigation/native';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import type { OnboardingRoute } from '../nextScreen/determineStateData';
import { openOnboardingRoute } from '../nextScreen/openOnboardingRoute';
import { NoAccountRecoveryEmailError, UnableToCheckDupeAccountError } from '../onboardingErrors';
import { useExitOnboarding } from '../useExitOnboarding';
import { useCheckDupeAccount } from './useCheckDupeAccount';

const logger = baseLogger.extend('Onboarding');

/** Gives a function that sends whoever has an account already there, and says whether it did. */
export function useStopForExistingAccount() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const getPartner = useLazySelector(selectPartner);
  const { exitOnboarding } = useExitOnboarding();
  const check = useAsyncLoader(useCheckDupeAccount(logger), { variant: 'translucent' });
  const open = (route: OnboardingRoute) => openOnboardingRoute(navigation, route);

  return async (application: OnboardingApplication): Promise<boolean> => {
    try {
      const { account_recovery_required, email } = await check(application);
      if (!account_recovery_required) return false;
      open({ name: 'CompleteEmailAccountRecoveryScreen', params: { obfuscatedEmail: email } });
    } catch (error) {
      if (error instanceof NoAccountRecoveryEmailError) {
        // Whoever a partner sent for a checking account can be led back to its offer from there.
        open(
          getPartner()
            ? { name: 'AccountRecovery', params: { screen: 'ContactCustomerService' } }
            : { name: 'ContactCustomerServiceScreen' },
        );
      } else if (error instanceof UnableToCheckDupeAccountError) {
        dispatch(showErrorModal());
        exitOnboarding();
      } else {
        // The back end looks for a second account too when it decides.
        return false;
      }
    }
    return true;
  };
}
