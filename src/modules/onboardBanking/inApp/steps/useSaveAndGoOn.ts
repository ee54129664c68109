import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useTellStepFailure } from '@/domain/onboarding/useTellStepFailure';
import type { InAppOnboardBankingRoutes } from '../../routes';
import { logger } from '../logger';
import { useInAppOnboardBankingNavigation } from '../stack/useInAppOnboardBankingNavigation';

type Question = 'InAppOnboardBankingContactInfo' | 'InAppOnboardBankingIdentityInterstitial';

/** Gives a function that opens the next question once an answer is saved. */
export function useSaveAndGoOn<Answer>(save: (answer: Answer) => Promise<unknown>, next: Question) {
  const { navigate } = useNavigation<NavigationProp<InAppOnboardBankingRoutes>>();
  const openNextScreen = useInAppOnboardBankingNavigation();
  const tellFailure = useTellStepFailure((application) => openNextScreen({ application }));
  return async (answer: Answer) => {
    try {
      await save(answer);
      navigate(next);
    } catch (error) {
      logger.error('Saving an answer failed', { error, next });
      await tellFailure(error);
    }
  };
}
