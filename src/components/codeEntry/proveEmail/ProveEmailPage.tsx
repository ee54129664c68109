/*
 * Asks for the code that was sent to the e-mail in the store and trades it for an ownership token.
 * useCodeForm runs the exchange: redeem verifies the code, then goOn stores the token and calls
 * onProven. Opening the page sends no code; only resend starts another.
 */
import type { ComponentProps } from 'react';
import { AUTH0_EMAIL_REALM } from '@/core/auth/endpoints';
import { updateTamloGrvPoweredAuthFlow } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useAuthenticationCommandStartEmailOwnershipMutation,
  useAuthenticationCommandVerifyEmailOwnershipMutation,
} from '@/domain/authUser/authUserCommands';
import { selectLoginEmail } from '@/domain/onboarding/signUp/loginSelectors';
import { EmailCodePage } from '../EmailCodePage';
import { useCodeForm } from '../useCodeForm';
import './strings';

interface Props extends Pick<ComponentProps<typeof EmailCodePage>, 'product' | 'backgroundColor'> {
  /** Leads to the passcode by which the account is claimed. */
  onProven: () => unknown;
}

/** For someone new whose e-mail has an account. */
export function ProveEmailPage({ onProven, ...look }: Props) {
  const email = useAppSelector(selectLoginEmail);
  const [startOwnership] = useAuthenticationCommandStartEmailOwnershipMutation();
  const [verifyOwnership] = useAuthenticationCommandVerifyEmailOwnershipMutation();
  const dispatch = useAppDispatch();
  const form = useCodeForm({
    loginType: AUTH0_EMAIL_REALM,
    // unwrap turns a failed mutation into a rejection; without it, an error result would be taken
    // for a proof.
    redeem: (otp) => verifyOwnership({ email, otp }).unwrap(),
    goOn: async ({ ownership_token }) => {
      // Stored before onProven, so that the next step can find the token.
      dispatch(updateTamloGrvPoweredAuthFlow({ emailOwnershipToken: ownership_token }));
      onProven();
    },
  });
  return (
    <EmailCodePage
      {...look}
      form={form}
      title={templateTs1('proveEmailTitle')}
      subtitle={templateTs1('proveEmailSubtitle', { email })}
      resend={() => startOwnership({ email }).unwrap()}
    />
  );
}
