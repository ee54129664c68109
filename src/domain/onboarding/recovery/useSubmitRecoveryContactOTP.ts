import { isAuthStepUpPasscodeApiError } from '@/core/api/apiErrorPredicates';
import { useAuthStepUp } from '@/core/signIn/useAuthStepUp';
import {
  useAuthenticationCommandUpdateEmailMutation,
  useAuthenticationCommandUpdatePhoneNumberMutation,
  useAuthenticationCommandVerifyEmailOwnershipMutation,
  useAuthenticationCommandVerifyPhoneNumberOwnershipMutation,
} from '@/domain/authUser/authUserCommands';

/*
 * How a recovered account gets a new e-mail or phone number: `redeem` turns the code that went there
 * into a proof of ownership, `goOn` makes the change and ends once the account shows it.
 */

export function useSubmitRecoveryEmailOTP({ email }: { email: string }) {
  const [verify] = useAuthenticationCommandVerifyEmailOwnershipMutation();
  const [update] = useAuthenticationCommandUpdateEmailMutation();
  const withPasscode = useWithPasscode();
  return {
    redeem: (passwordless: string) => verify({ otp: passwordless, email }).unwrap(),
    goOn: ({ ownership_token }: { ownership_token: string }) =>
      withPasscode(() => update({ ownership_token, contact: email }).unwrap()),
  };
}

/** Takes the number in E.164 form. */
export function useSubmitRecoveryPhoneOTP({ phoneNumber }: { phoneNumber: string }) {
  const [verify] = useAuthenticationCommandVerifyPhoneNumberOwnershipMutation();
  const [update] = useAuthenticationCommandUpdatePhoneNumberMutation();
  const withPasscode = useWithPasscode();
  return {
    redeem: (passwordless: string) =>
      verify({ otp: passwordless, phone_number: phoneNumber }).unwrap(),
    goOn: ({ ownership_token }: { ownership_token: string }) =>
      withPasscode(() => update({ ownership_token, contact: phoneNumber }).unwrap()),
  };
}

/** Gives a function that makes a change, asking for the account's passcode where it takes one. */
function useWithPasscode() {
  const { showStepUpModal } = useAuthStepUp();
  return (change: () => Promise<void>): Promise<void> =>
    change().catch((error) => {
      if (!isAuthStepUpPasscodeApiError(error)) throw error;
      return new Promise((resolve, reject) => {
        showStepUpModal({
          product: 'Cash',
          onComplete: () => void change().then(resolve, reject),
          onExit: () => reject(error),
        });
      });
    });
}
