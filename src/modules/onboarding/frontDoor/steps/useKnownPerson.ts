import { selectApplicationPerson } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';

/** What the customer has told of themselves already, here or when they were with us before. */
export function useKnownPerson() {
  const person = useAppSelector(selectApplicationPerson);
  const { data: profile } = useGetProfileUser();
  return {
    firstName: person?.first_name || profile?.first_name || '',
    lastName: person?.last_name || profile?.last_name || '',
    email: person?.email || profile?.email || '',
  };
}
