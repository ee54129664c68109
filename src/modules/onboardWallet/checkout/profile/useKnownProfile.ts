import { useMemo } from 'react';
import { convertToAddressFormSchema } from '@/core/forms/address/addressShapes';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';

/** What is on file of the shopper, as the form shows it. */
export function useKnownProfile() {
  const { data, isLoading } = useGetProfileUser();
  // A form starts again from values that change identity.
  const known = useMemo(
    () => ({
      firstName: data?.first_name ?? '',
      lastName: data?.last_name ?? '',
      email: data?.email ?? '',
      homeAddress: data?.home_address && convertToAddressFormSchema(data.home_address),
    }),
    [data],
  );
  return { known, isLoading, isRestricted: data?.pii_update_status === 'RESTRICTED' };
}
