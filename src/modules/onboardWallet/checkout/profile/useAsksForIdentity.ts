import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';

/** Whether a shopper is asked for tax id and birth date, which a restricted profile never is. */
export function useAsksForIdentity(): boolean {
  const isExperiment = useBooleanFlag('wallet-collect-ssn-dob-experiment') === true;
  // Nobody's profile can be read before the sign-in.
  const isSignedIn = useAppSelector(({ session }) => session.session !== undefined);
  const { data: profile } = useGetProfileUser({ skip: !isExperiment || !isSignedIn });
  return isExperiment && profile?.pii_update_status !== 'RESTRICTED';
}
