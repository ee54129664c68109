import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { ClientError, ErrorType } from '@/core/errors/ClientError';
import { useResetNavigation } from '@/core/navigation/useResetNavigation';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { selectProductIntent, selectReferralDetails } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import {
  hasRequiredContactInfo,
  hasRequiredIdentityInfo,
  logApplicationStatusAfterSubmission,
  logger,
} from '@/domain/onboarding/banking/applicationRules';
import {
  handleApplicationStatusAfterSubmission,
  type StatusPage,
} from './handleApplicationStatusAfterSubmission';

/** Gives a function that opens the page that an application calls for. */
export function useOnboardBankingNavigation() {
  const navigation = useNavigation<NavigationProp<Record<StatusPage, undefined>>>();
  const resetNavigation = useResetNavigation();
  const getProductIntent = useLazySelector(selectProductIntent);
  const getReferralDetails = useLazySelector(selectReferralDetails);
  const getHasPasscode = useLazySelector(({ session }) => !!session.session?.passcodeUserEmail);

  /** The pages before it lie below, so that the way back leads through them. */
  const openQuestion = (...pages: StatusPage[]) =>
    resetNavigation({
      keepHistoryUpTo: 'OnboardBankingName',
      newRoutes: pages.map((name) => ({ name })),
    });

  return ({ application }: { application?: OnboardingApplication }) => {
    if (!application) {
      throw new ClientError({
        message: 'No application when trying to navigate in onboard banking',
        type: ErrorType.NoApplication,
      });
    }
    const [person] = application.people;
    if (!hasRequiredContactInfo(person)) {
      logger.info(
        'User does not have required contact info - navigating to OnboardBankingContactInfo',
      );
      openQuestion('OnboardBankingContactInfo');
    } else if (!hasRequiredIdentityInfo(person)) {
      logger.info(
        'User does not have required identity info - navigating to OnboardBankingIdentity',
      );
      openQuestion('OnboardBankingContactInfo', 'OnboardBankingIdentity');
    } else if (application.status === ApplicationStatus.Started) {
      logger.info(
        'User has all required info and resuming application - navigating to OnboardBankingIdentity',
      );
      openQuestion('OnboardBankingContactInfo', 'OnboardBankingIdentity');
    } else {
      logApplicationStatusAfterSubmission(application);
      const isReferred = Boolean(getProductIntent() && getReferralDetails());
      const hasPasscode = getHasPasscode();
      navigation.navigate(
        handleApplicationStatusAfterSubmission(application, { isReferred, hasPasscode }),
      );
    }
  };
}
