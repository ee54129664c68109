import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import {
  selectApplicationLeadId,
  selectChannel,
  selectProductIntent,
  selectReferralDetails,
} from '@/core/onboarding/onboardingSelectors';
import { Partner } from '@/core/products/partner';
import { useLazySelector } from '@/core/store/hooks';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import { useGetApplicationLeadId } from '@/domain/crossSell/applicationLead';
import { useSyncLeadToExistingApplicationMutation } from './onboardingCommandsApi';
import { useFindSubmittedApplication } from './useFindSubmittedApplication';
import { useHandleStartApplication } from './useHandleStartApplication';

/**
 * Starts the application of someone whom a partner sent, with what the partner told of them. Whoever opens the
 * partner's link again after applying gets that application back, and begins no second one.
 */
export function useHandleStartPartnerApplication() {
  const start = useHandleStartApplication({ maxLimitReachedReturnsLatestData: true });
  const getProductIntent = useLazySelector(selectProductIntent);
  const getLeadId = useLazySelector(selectApplicationLeadId);
  const { getApplicationLeadId } = useGetApplicationLeadId();
  const getUtms = useLazySelector(selectAllUtmsWithValue);
  const getChannel = useLazySelector(selectChannel);
  const getReferral = useLazySelector(selectReferralDetails);
  const findSubmitted = useFindSubmittedApplication();
  const [syncLead] = useSyncLeadToExistingApplicationMutation();

  const handleStartPartnerApplication = async (
    partner: Partner,
  ): Promise<OnboardingApplication> => {
    // The service desk knows its visitor by this alone.
    const isFromDesk = partner === Partner.GROVANE_MONEY_SERVICES;
    const application_lead_id = isFromDesk ? await getApplicationLeadId() : getLeadId();
    const submitted = await findSubmitted(partner);
    if (submitted) {
      // The desk may have written another visit down since, whose money goes to the same account.
      if (isFromDesk) await syncLead({ application_lead_id }).unwrap();
      return submitted;
    }
    return start({
      product_intent: getProductIntent(),
      type: partner,
      application_lead_id,
      attribution: getUtms(),
      channel: getChannel(),
      referrer_details: getReferral(),
      // Without the number that was proven, it would be asked for again.
      predicate: ({ people: [person] }) => Boolean(person?.phone_number),
    });
  };
  return { handleStartPartnerApplication };
}
