import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { triggerHaptic } from 'vantu-ui/haptics/triggerHaptic';
import { useSubmissionWave } from '@/components/onboarding/useSubmissionWave';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { logger } from '@/domain/onboarding/banking/applicationRules';
import { useSubmitBankingApplication } from '@/domain/onboarding/banking/useSubmitBankingApplication';
import {
  type IdentityInfo,
  useUpdateIdentityInfo,
} from '@/domain/onboarding/banking/useUpdateIdentityInfo';
import {
  NoAccountRecoveryEmailError,
  UnableToCheckDupeAccountError,
} from '@/domain/onboarding/onboardingErrors';
import { useReadApplicationToSend } from '@/domain/onboarding/submission/newTerms';
import { useCheckDupeAccount } from '@/domain/onboarding/submission/useCheckDupeAccount';
import type { OnboardBankingRoutes } from '../../routes';
import { useOnboardBankingNavigation } from '../stack/useOnboardBankingNavigation';

type Routes = OnboardBankingRoutes & {
  /** Of the stack around this one. */
  ContactCustomerServiceScreen: undefined;
};

/**
 * Gives what the last button does: it saves who the applicant is and submits the application, unless
 * they have an account already, which they get back then.
 */
export function useIdentityStep() {
  const navigation = useNavigation<NavigationProp<Routes>>();
  const readApplication = useReadApplicationToSend();
  const updateIdentityInfo = useUpdateIdentityInfo();
  const checkDupeAccount = useCheckDupeAccount(logger);
  const submitApplication = useSubmitBankingApplication();
  const openNextScreen = useOnboardBankingNavigation();
  const runUnderWave = useSubmissionWave({
    logger,
    onTimedOut: () => navigation.navigate('OnboardBankingApplicationError'),
  });

  const submit = async (application: OnboardingApplication) => {
    // Once it is in, the account that is found may be the one that it has opened.
    const isOpen = application.status === ApplicationStatus.Started;
    const other = isOpen ? await checkDupeAccount(application) : undefined;
    if (other?.account_recovery_required) {
      const { email = '' } = other;
      return { goOn: () => navigation.navigate('OnboardBankingRecoveryInterstitial', { email }) };
    }
    const submitted = await submitApplication({ application });
    return {
      isApproved: submitted.status === ApplicationStatus.Approved,
      goOn: () => {
        triggerHaptic('notificationSuccess');
        return openNextScreen({ application: submitted });
      },
    };
  };

  return (identity: IdentityInfo) =>
    runUnderWave(async () => {
      const application = await readApplication((found) =>
        updateIdentityInfo({ ...identity, application: found }),
      );
      logger.info('User updated identity info successfully');
      return submit(application).catch((error) => {
        if (!needsSupport(error)) throw error;
        logger.error(error.message, { err: error });
        return { goOn: () => navigation.navigate('ContactCustomerServiceScreen') };
      });
    });
}

const needsSupport = (error: unknown): error is Error =>
  error instanceof NoAccountRecoveryEmailError || error instanceof UnableToCheckDupeAccountError;
