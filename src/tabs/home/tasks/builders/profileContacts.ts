import { useGetProfileUserQuery } from '@/core/profile/profileQueries';

/** Empty when the profile has none; absent while it isn't known. */
export function useProfileUserEmail() {
  const { data, isLoading } = useGetProfileUserQuery();
  return { email: data && (data.email ?? ''), isLoading };
}

export function useProfileUserPhoneNumber() {
  const { data, isLoading } = useGetProfileUserQuery();
  return { phoneNumber: data && (data.phone_number ?? ''), isLoading };
}
