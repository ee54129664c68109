import { useLoader } from '@/core/loader/useLoader';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';

/** The first name as it ends a greeting; nothing where it isn't known. */
export function useGreetedName() {
  const { data: profile, isLoading } = useGetProfileUser();
  useLoader({ isLoading, variant: 'opaque' });
  const name = profile?.preferred_name || profile?.first_name;
  return { greetedName: name ? `, ${name}` : '', isLoading };
}
