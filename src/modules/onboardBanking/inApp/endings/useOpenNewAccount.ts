import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { logger } from '../logger';
import { useInAppExitOnboarding } from '../stack/useInAppExitOnboarding';
import { usePollForEnrollmentRoleAndSignIn } from './usePollForEnrollmentRoleAndSignIn';
import '@/components/onboarding/banking/strings';
import '../strings';

/** Gives a function that takes an approved applicant to the account, as soon as it is there. */
export function useOpenNewAccount() {
  const dispatch = useAppDispatch();
  const exit = useInAppExitOnboarding();
  const awaitAccount = useAsyncLoader(usePollForEnrollmentRoleAndSignIn(), {
    variant: 'opaque',
    loadingText: {
      title: templateTs1('inAppOnboardBankingOpeningTitle'),
      subtitle: templateTs1('inAppOnboardBankingOpeningSubtitle'),
    },
  });

  return async (): Promise<void> => {
    try {
      await awaitAccount();
    } catch (error) {
      logger.error('The new account isn’t there yet', { error });
      dispatch(
        showErrorModal({
          headerText: templateTs1('onboardBankingNotOpenYetHeader'),
          subheaderText: templateTs1('onboardBankingNotOpenYetSubheader'),
        }),
      );
    }
    exit();
  };
}
