import { useLoader } from '@/core/loader/useLoader';
import type { ProfileUser } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import './strings';

/** What is on file of the applicant, with the loader over the page until it is known. */
export function useApplicantProfile() {
  const { data: profile, isLoading } = useGetProfileUser();
  useLoader({ isLoading });
  return { profile, isLoading };
}

/** Covers the last page of questions while the card's bank decides. */
export const useDecisionLoader = (isLoading: boolean) =>
  useLoader({
    isLoading,
    variant: 'opaque',
    iconColor: 'productCreditCardPrimary',
    loadingText: { title: templateTs1('creditCardPreOfferDisclosuresLoadingText') },
  });

/** What is on file, without a mailing address that the applicant never gave. */
export const knownProfileOf = (profile: ProfileUser | undefined): Partial<ProfileUser> => ({
  ...profile,
  mailing_address: profile?.is_fallback_mailing_address ? undefined : profile?.mailing_address,
});
