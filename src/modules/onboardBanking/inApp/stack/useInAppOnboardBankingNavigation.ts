import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  useNavigation,
} from '@react-navigation/native';
import { ClientError, ErrorType } from '@/core/errors/ClientError';
import { HOME_LANDING } from '@/core/navigation/landOn';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { isSubmitted } from '@/domain/onboarding/arrivals';
import {
  hasRequiredContactInfo,
  hasRequiredIdentityInfo,
  hasRequiredNameInfo,
} from '@/domain/onboarding/banking/applicationRules';
import { pageAfterSubmission } from '@/domain/onboarding/banking/pageAfterSubmission';
import { useAskForNewTerms, useTellExpiry } from '@/domain/onboarding/submission/newTerms';
import type { InAppOnboardBankingRoutes } from '../../routes';
import { useOpenNewAccount } from '../endings/useOpenNewAccount';

/** Gives a function that opens the page that an application calls for, or the account that it has opened. */
export function useInAppOnboardBankingNavigation() {
  const navigation = useNavigation<NavigationProp<InAppOnboardBankingRoutes>>();
  const openNewAccount = useOpenNewAccount();
  const askForNewTerms = useAskForNewTerms();
  const tellExpiry = useTellExpiry();

  return async ({ application }: { application?: OnboardingApplication }): Promise<void> => {
    if (!application) {
      throw new ClientError({
        message: 'No application when trying to navigate in in-app banking onboarding',
        type: ErrorType.NoApplication,
      });
    }
    const questions = questionsUpToNext(application);
    if (application.status === ApplicationStatus.Approved) await openNewAccount();
    else if (application.status === ApplicationStatus.Expired) tellExpiry();
    else if (application.status === ApplicationStatus.TCsRequired) {
      await askForNewTerms(() => showOverHome(navigation, questions ?? QUESTIONS));
    } else if (questions) showOverHome(navigation, questions);
    else navigation.navigate(`InAppOnboardBanking${pageAfterSubmission(application)}`);
  };
}

const QUESTIONS = [
  'InAppOnboardBankingName',
  'InAppOnboardBankingContactInfo',
  'InAppOnboardBankingIdentity',
] as const;

/** The first question without an answer, after those before it; nothing once the application is in. */
export function questionsUpToNext(application: OnboardingApplication) {
  const [person] = application.people;
  if (!hasRequiredNameInfo(person)) return QUESTIONS.slice(0, 1);
  if (!hasRequiredContactInfo(person)) return QUESTIONS.slice(0, 2);
  const isComplete = hasRequiredIdentityInfo(person) && isSubmitted(application);
  return isComplete ? undefined : QUESTIONS;
}

/** The way back leads through these pages and then home, wherever the application was opened. */
function showOverHome(
  navigation: NavigationProp<InAppOnboardBankingRoutes>,
  pages: readonly string[],
) {
  const routes = pages.map((name) => ({ name }));
  navigation.getParent()?.dispatch((state) => {
    const landing = state.routes.find(({ name }) => name === HOME_LANDING.name);
    const application = { name: 'InAppOnboardBanking', state: { index: pages.length - 1, routes } };
    const history = [{ ...landing, ...HOME_LANDING }, application];
    // The reset gives the new routes their keys.
    return CommonActions.reset({ ...state, index: 1, routes: history } as NavigationState);
  });
}
