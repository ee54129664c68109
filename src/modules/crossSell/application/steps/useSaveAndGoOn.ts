import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { isClientError } from '@/core/errors/ClientError';
import { useLoadingAwareBooleanFlag } from '@/core/flags/booleanFlags';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { crossSellBankingLogger as logger } from '@/domain/crossSell/crossSellLogger';
import { TaxIdRefusedError } from '@/domain/onboarding/onboardingErrors';
import { useTellStepFailure } from '@/domain/onboarding/useTellStepFailure';
import type { CrossSellRoutes } from '../../routes';
import { usePrepareOutcome } from '../endings/usePrepareOutcome';

type Question =
  | 'CrossSellBankingContactInfo'
  | 'CrossSellBankingIdentityInterstitial'
  | 'CrossSellBankingIdentity'
  | 'CrossSellBankingReview';

type Save<Answer> = (answer: Answer & { application?: OnboardingApplication }) => Promise<unknown>;

/** Gives a function that opens the next question once an answer is saved in the application. */
export function useSaveAndGoOn<Answer extends object>(
  save: Save<Answer>,
  getNext: () => Question,
  failureLog = 'Saving an answer failed',
) {
  const { navigate } = useNavigation<NavigationProp<CrossSellRoutes>>();
  const prepareOutcome = usePrepareOutcome();
  const tellFailure = useTellStepFailure(async (application) => {
    const goOn = await prepareOutcome(application);
    return goOn();
  });
  const getApplication = useLazySelector(selectApplication);
  return async (answer: Answer) => {
    const application = getApplication();
    try {
      await save({ ...answer, application });
      navigate(getNext());
    } catch (err) {
      if (err instanceof TaxIdRefusedError) throw err;
      const metadata = { application_id: application?.application_id };
      logger.error(isClientError(err) ? err.message : failureLog, { err, metadata });
      await tellFailure(err);
    }
  };
}

/** Gives a function that names the page after the addresses, which may tell why the next one asks. */
export function useIdentityPage() {
  const getIsIntroduced = useLoadingAwareBooleanFlag(
    'banking-onboarding-verify-identity-interstitial-enabled',
  );
  return () =>
    getIsIntroduced() ? 'CrossSellBankingIdentityInterstitial' : 'CrossSellBankingIdentity';
}
