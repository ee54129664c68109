import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import {
  selectApplicationLeadId,
  selectChannel,
  selectProductIntent,
  selectReferralDetails,
} from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow, Partner } from '@/core/products/partner';
import { useLazySelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import { useGetApplicationLeadId } from '@/domain/crossSell/applicationLead';
import { useLazyGetApplicationQuery } from './applicationsApi';
import { isSubmitted } from './arrivals';
import { WhoAmIStatus } from './endpoints';
import {
  useStartApplicationMutation,
  useStartUserApplicationMutation,
  useSyncLeadToExistingApplicationMutation,
} from './onboardingCommandsApi';
import { useLazyGetOnboardingWhoAmIQuery } from './whoAmIApi';

/**
 * Starts the application of someone whom a partner sent, with what the partner told of them. Whoever opens the
 * partner's link again after applying gets that application back, and begins no second one.
 */
export function useHandleStartPartnerApplication() {
  const [startUser] = useStartUserApplicationMutation();
  const [start] = useStartApplicationMutation();
  const [getApplication] = useLazyGetApplicationQuery();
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
    await startUser(partner === Partner.GROVANE_RETAIL ? { partner } : {}).unwrap();
    const started = await start({
      product_intent: getProductIntent(),
      type: partner,
      application_lead_id,
      attribution: getUtms(),
      channel: getChannel(),
      referrer_details: getReferral(),
    }).unwrap();
    return getApplication(started).unwrap();
  };
  return { handleStartPartnerApplication };
}

/** Gives a function that finds what a partner's customer has applied with, also where the account is open now. */
function useFindSubmittedApplication() {
  const getUserId = useLazySelector(selectUserId);
  const [getWhoAmI] = useLazyGetOnboardingWhoAmIQuery();
  const [getApplication] = useLazyGetApplicationQuery();

  return async (partner: Partner): Promise<OnboardingApplication | undefined> => {
    // Each loan has an application of its own.
    if (isPosLoanFlow(partner)) return undefined;
    const { products } = await getWhoAmI({ user_id: getUserId() }).unwrap();
    const { application_id, status } = products?.demand_deposit_accounts ?? {};
    if (!application_id || status === WhoAmIStatus.Expired) return undefined;
    const application = await getApplication({ application_id }).unwrap();
    const isOpen = status === WhoAmIStatus.OnboardingComplete;
    const isOfPartner = application.referral_context?.partner === partner;
    return isOpen || (isOfPartner && isSubmitted(application)) ? application : undefined;
  };
}
