import { useMemo } from 'react';
import { convertToAddressFormSchema } from '@/core/forms/address/addressShapes';
import { formatApplicationDateForDisplay } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectCreditScoreOnboardingDOB,
  selectCreditScoreOnboardingSSN,
} from '@/domain/creditInsights/creditScoreOnboardingSlice';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';

/** What is on file, and what was typed a moment ago, as the forms show it. */
export function useKnownApplicant() {
  const { data, isLoading } = useGetProfileUser();
  const ssn = useAppSelector(selectCreditScoreOnboardingSSN);
  const dob = useAppSelector(selectCreditScoreOnboardingDOB);
  const known = useMemo(
    () => ({
      firstName: data?.first_name ?? '',
      lastName: data?.last_name ?? '',
      email: data?.email ?? '',
      homeAddress: data?.home_address && convertToAddressFormSchema(data.home_address),
      dateOfBirth: dob ?? formatApplicationDateForDisplay(data?.dob ?? ''),
      ssnOrItin: ssn ?? '',
    }),
    [data, dob, ssn],
  );
  return { known, isLoading };
}
