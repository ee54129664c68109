import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { ClientError, ErrorType } from '@/core/errors/ClientError';
import { useResetNavigation } from '@/core/navigation/useResetNavigation';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { useLazySelector } from '@/core/store/hooks';
import {
  hasRequiredContactInfo,
  hasRequiredIdentityInfo,
  logApplicationStatusAfterSubmission,
  logger,
} from '@/domain/onboarding/banking/applicationRules';
import {
  type CheckingPage,
  checkingPageAfterSubmission,
  questionsUpToNext,
  selectApplicant,
} from '@/domain/onboarding/banking/checkingPages';
import { useAskForNewTerms, useTellExpiry } from '@/domain/onboarding/submission/newTerms';

/** Gives a function that opens the page that an application calls for. */
export function useOnboardBankingNavigation() {
  const navigation = useNavigation<NavigationProp<Record<CheckingPage, undefined>>>();
  const resetNavigation = useResetNavigation();
  const getApplicant = useLazySelector(selectApplicant);
  const askForNewTerms = useAskForNewTerms();
  const tellExpiry = useTellExpiry();

  return async ({ application }: { application?: OnboardingApplication }) => {
    if (!application) {
      throw new ClientError({
        message: 'No application when trying to navigate in onboard banking',
        type: ErrorType.NoApplication,
      });
    }
    if (application.status === ApplicationStatus.Expired) {
      tellExpiry();
      return;
    }
    const questions = questionsUpToNext(application);
    if (questions) {
      logger.info(`${whyAsked(application)} - navigating to ${questions.at(-1)}`);
      // The first page stays as it is, for the way back.
      const newRoutes = questions.slice(1).map((name) => ({ name }));
      const open = () => resetNavigation({ keepHistoryUpTo: 'OnboardBankingName', newRoutes });
      await (application.status === ApplicationStatus.TCsRequired ? askForNewTerms(open) : open());
      return;
    }
    logApplicationStatusAfterSubmission(application);
    navigation.navigate(checkingPageAfterSubmission(application, getApplicant()));
  };
}

function whyAsked({ people: [person] }: OnboardingApplication) {
  if (!hasRequiredContactInfo(person)) return 'User does not have required contact info';
  return hasRequiredIdentityInfo(person)
    ? 'User has all required info and resuming application'
    : 'User does not have required identity info';
}
