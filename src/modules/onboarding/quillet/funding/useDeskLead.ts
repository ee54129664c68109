import { selectConsentId } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetApplicationLeadIdQuery } from '@/domain/onboarding/applicationsApi';

/** The desk's record of the visit, under which it notes what the customer came for. */
export function useDeskLead() {
  const consent_id = useAppSelector(selectConsentId) ?? '';
  const { data, isFetching } = useGetApplicationLeadIdQuery({ consent_id }, { skip: !consent_id });
  return { application_lead_id: data?.application_lead_id ?? '', isFetching };
}
