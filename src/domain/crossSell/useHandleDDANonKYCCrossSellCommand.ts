import { baseLogger } from '@/core/logger/baseLogger';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import {
  selectDDAPartnerBank,
  selectPartner,
  selectReferralDetails,
} from '@/core/onboarding/onboardingSelectors';
import { updateApplicationId } from '@/core/onboarding/onboardingSlice';
import { PollingError } from '@/core/polling/PollingError';
import { isPosLoanFlow } from '@/core/products/partner';
import { useAppDispatch, useAppStore } from '@/core/store/hooks';
import { usePollForApplicationDecisioning } from '@/domain/onboarding/decisions';
import type { StartCrossSellApplicationBody } from '@/domain/onboarding/endpoints';
import {
  useStartCrossSellApplicationMutation,
  useStartLeadApplicationMutation,
} from '@/domain/onboarding/onboardingCommandsApi';
import { failedToSend } from '@/domain/onboarding/submission/applicationInDoubt';
import { useGetApplicationLeadId } from './applicationLead';

const logger = baseLogger.extend('Onboarding');

type Start = Pick<
  StartCrossSellApplicationBody,
  'user_id' | 'tcs' | 'home_address' | 'mailing_address' | 'attribution'
>;

/**
 * Gives a function that applies for a checking account with the identity that is on file, and ends with
 * the decided application.
 */
export function useHandleDDANonKYCCrossSellCommand() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const getReferral = useStartOfReferral();
  const [startCrossSell] = useStartCrossSellApplicationMutation();
  const awaitDecision = usePollForApplicationDecisioning();

  return async (start: Start, found?: OnboardingApplication): Promise<OnboardingApplication> => {
    try {
      const referral = await getReferral();
      const { application_id } = await startCrossSell({
        ...start,
        ...referral,
        partner_bank: selectDDAPartnerBank(store.getState()),
        referrer_details: toReferrer(selectReferralDetails(store.getState())),
      })
        .unwrap()
        .catch(failedToSend);
      dispatch(updateApplicationId(application_id));
      // One that is sent once more shows for a moment what it waited for.
      const statusBefore = found?.application_id === application_id ? found.status : undefined;
      return (await awaitDecision(application_id, statusBefore)).application;
    } catch (error) {
      const message =
        error instanceof PollingError
          ? 'Failed to complete DDA Cross Sell - application max polling reached.'
          : 'Failed to complete DDA Cross Sell request.';
      logger.error(message, { error });
      throw error;
    }
  };
}

/** Gives a function that has the partner's lead taken up, for those who came by one. */
function useStartOfReferral() {
  const store = useAppStore();
  const { getApplicationLeadId } = useGetApplicationLeadId();
  const [startLead] = useStartLeadApplicationMutation();
  return async () => {
    const partner = selectPartner(store.getState());
    // A shop that has sent its shopper for a loan refers nobody to an account.
    if (!partner || isPosLoanFlow(partner)) return undefined;
    const application_lead_id = await getApplicationLeadId();
    await startLead({ application_lead_id }).unwrap();
    return { partner, application_lead_id };
  };
}

const toReferrer = (details?: { campaignId: string; referralCode: string }) =>
  details && { campaign_id: details.campaignId, referral_code: details.referralCode };
