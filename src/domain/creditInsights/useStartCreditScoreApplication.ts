import { useAppDispatch } from '@/core/store/hooks';
import { useStartCreditScoreOnboardingApplicationMutation } from './creditScoreApplicationApi';
import { creditScoreLogger as logger } from './creditScoreLogger';
import {
  updateCreditScoreApplicationId,
  updateIsCreditScoreCrossSellApplication,
} from './creditScoreOnboardingSlice';
import type { StartCreditScoreApplicationBody } from './endpoints';

/** Gives a function that begins an application, or goes on with the one that was begun before. */
export function useStartCreditScoreApplication() {
  const dispatch = useAppDispatch();
  const [start] = useStartCreditScoreOnboardingApplicationMutation();
  return async (request: StartCreditScoreApplicationBody) => {
    try {
      const { application } = await start(request).unwrap();
      dispatch(updateCreditScoreApplicationId(application.application_id));
      dispatch(updateIsCreditScoreCrossSellApplication(request.is_cross_sell === true));
      return application;
    } catch (error) {
      logger.error('Failed to start credit score application', { error });
      throw error;
    }
  };
}
