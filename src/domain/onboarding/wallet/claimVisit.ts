import { baseLogger } from '@/core/logger/baseLogger';
import type { AppDispatch } from '@/core/store/createStore';
import { onboardingCommandsApi } from '../onboardingCommandsApi';

const logger = baseLogger.extend('WalletOnboarding');

/** What the link of a partner's checkout brings: a shopper's code, or a colleague's data from their workplace. */
type Visit = { code: string | null; crewlineData: string | null };

/** Gives a visit to a customer who is signed in already. Its commands tell them of a failure. */
export async function claimVisit(dispatch: AppDispatch, { code, crewlineData }: Visit) {
  const { endpoints } = onboardingCommandsApi;
  try {
    if (crewlineData) {
      const visit = { crewline_data_token: crewlineData };
      const { application_id } = await dispatch(
        endpoints.createTamloCrewlineAnonymousReferral.initiate(visit),
      ).unwrap();
      await dispatch(endpoints.claimTamloCrewlineReferral.initiate({ application_id })).unwrap();
    } else if (code) {
      const { application_id } = await dispatch(
        endpoints.createTamloGrovaneAnonymousReferral.initiate({ grovane_auth_code: code }),
      ).unwrap();
      await dispatch(endpoints.claimTamloGrovaneReferral.initiate({ application_id })).unwrap();
    }
  } catch (error) {
    logger.error('A visit couldn’t be claimed', { error });
  }
}
