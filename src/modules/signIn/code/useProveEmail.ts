import {
  useAuthenticationCommandStartEmailOwnershipMutation,
  useAuthenticationCommandVerifyEmailOwnershipMutation,
} from '@/core/authUser/authUserCommands';
import { updateTamloGrvPoweredAuthFlow } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { useSignInNavigation } from '../useSignInNavigation';

/** For someone new whose e-mail has an account: whoever proves it claims the account with a passcode. */
export function useProveEmail(email: string) {
  const [startOwnership] = useAuthenticationCommandStartEmailOwnershipMutation();
  const [verifyOwnership] = useAuthenticationCommandVerifyEmailOwnershipMutation();
  const dispatch = useAppDispatch();
  const { replace } = useSignInNavigation();
  return {
    redeem: (otp: string) => verifyOwnership({ email, otp }).unwrap(),
    goOn: async ({ ownership_token }: { ownership_token: string }) => {
      dispatch(updateTamloGrvPoweredAuthFlow({ emailOwnershipToken: ownership_token }));
      replace('SetPasscode');
    },
    resend: () => startOwnership({ email }).unwrap(),
  };
}
