import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import type { InAppOnboardBankingRoutes } from '../../routes';
import { logger } from '../logger';

type Question = 'InAppOnboardBankingContactInfo' | 'InAppOnboardBankingIdentityInterstitial';

/** Gives a function that opens the next question once an answer is saved. */
export function useSaveAndGoOn<Answer>(save: (answer: Answer) => Promise<unknown>, next: Question) {
  const { navigate } = useNavigation<NavigationProp<InAppOnboardBankingRoutes>>();
  const dispatch = useAppDispatch();
  return async (answer: Answer) => {
    try {
      await save(answer);
      navigate(next);
    } catch (error) {
      logger.error('Saving an answer failed', { error, next });
      dispatch(showErrorModal());
    }
  };
}
