import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectCreditCardApplicationLeadId,
  selectCreditCardQuickScreenSig,
  selectCreditCardQuickScreenUserId,
} from '@/domain/creditCard/application/applicationSelectors';
import {
  useGetApplicationLeadQuery,
  useGetQuickScreenDetailsQuery,
} from '@/domain/creditCard/application/creditCardOnboardingApi';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import type { KnownProfile } from '../questions/forms/ProfileInformationNonKyc';
import { knownProfileOf } from '../questions/questionHooks';

/** What is known of somebody new: by themselves, by the letter they got, or by the partner that sent them. */
export function useKnownApplicant() {
  const application_lead_id = useAppSelector(selectCreditCardApplicationLeadId) ?? '';
  const cc_quickscreen_user_id = useAppSelector(selectCreditCardQuickScreenUserId) ?? '';
  const sig = useAppSelector(selectCreditCardQuickScreenSig);
  const profile = useGetProfileUser();
  const lead = useGetApplicationLeadQuery({ application_lead_id }, { skip: !application_lead_id });
  const quickScreen = useGetQuickScreenDetailsQuery(
    { cc_quickscreen_user_id, sig },
    { skip: !cc_quickscreen_user_id || !sig },
  );
  const isLoading = profile.isLoading || lead.isLoading || quickScreen.isLoading;
  useLoader({ isLoading });

  const own = knownProfileOf(profile.data);
  const letter = quickScreen.data;
  const partner = lead.data?.profile_data;
  const known: KnownProfile = {
    first_name: own.first_name || letter?.first_name || partner?.first_name,
    last_name: own.last_name || letter?.last_name || partner?.last_name,
    email: own.email || letter?.email || partner?.email,
    home_address: own.home_address ?? letter?.address ?? partner?.address,
    mailing_address: own.mailing_address,
    phone_number: own.phone_number,
  };
  return { known, isLoading };
}
