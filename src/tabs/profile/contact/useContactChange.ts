/*
 * Trades a code for an ownership token and uses that token to update the email address or phone
 * number. Failures from either step meet in one place: a wrong code becomes text on the form, and
 * the rest goes to the caller's onFailure. After success the profile is read again before the
 * caller hears of it. The profile and recovery hooks supply the ends, which decide where the
 * customer lands.
 */
import { useState } from 'react';
import { isAuthOTPInvalidCodeApiError } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import type { Logger } from '@/core/logger/baseLogger';
import { useLazyGetProfileUserQuery } from '@/core/profile/profileQueries';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useAuthenticationCommandVerifyEmailOwnershipMutation,
  useAuthenticationCommandVerifyPhoneNumberOwnershipMutation,
} from '@/domain/authUser/authUserCommands';
import { useStepUpContactUpdate } from '@/domain/authUser/changeContact';
import type { VerificationType } from '@/domain/profile/contactTypes';
import '@/core/forms/schemas/strings';
import './strings';

export interface ContactChangeOptions {
  otpSentTo: string;
  verificationType: VerificationType;
  logger: Pick<Logger, 'error'>;
  setOTPFormErrorText: (text: string) => void;
}

/**
 * Supplied by the calling hook, so that navigation and messages stay out of the shared steps.
 */
interface Ends {
  onChanged: () => void;
  /** The customer closed the identity check that the change needs. */
  onExit: () => void;
  /** Any other end than a wrong code. */
  onFailure: (error: unknown) => void;
}

/** Makes the change that a code proves the right to. */
export function useContactChange(options: ContactChangeOptions, ends: Ends) {
  const { otpSentTo, verificationType, setOTPFormErrorText } = options;
  const [isSending, setIsSending] = useState(false);
  // Converted once, so the ownership proof and the update use the same form of the number. Email
  // addresses pass through as they are.
  const contact = verificationType === 'EMAIL' ? otpSentTo : formatPhoneNumberForApi(otpSentTo);
  const proveOwnership = useProveOwnership(verificationType, contact);
  const [readProfile, { isFetching }] = useLazyGetProfileUserQuery();
  const update = useStepUpContactUpdate();

  // Waits for the profile read, so onChanged doesn't lead to the details while that request is
  // still running.
  const finish = async () => {
    await readProfile();
    ends.onChanged();
  };
  // Serves both the update's onError and the catch in handleSubmit. A wrong code keeps the
  // customer on the form to try again.
  const fail = (error: unknown) => {
    if (isAuthOTPInvalidCodeApiError(error)) {
      setOTPFormErrorText(templateTs1('passwordlessCodeErrorText'));
    } else {
      ends.onFailure(error);
    }
  };

  const handleSubmit = async ({ otp }: { otp: string }) => {
    setIsSending(true);
    try {
      // The token is awaited while the argument is being built, so a refused code throws before
      // update is called.
      await update({
        verificationType,
        contact,
        ownershipToken: await proveOwnership(otp),
        // Not awaited here; isFetching keeps isLoading true during the read even after isSending
        // has dropped.
        onSuccess: () => void finish(),
        onExit: ends.onExit,
        onError: fail,
      });
    } catch (error) {
      fail(error);
    }
    // Reached after failures as well, since the catch above doesn't rethrow.
    setIsSending(false);
  };
  return { handleSubmit, isLoading: isSending || isFetching };
}

/** Turns a code into the token that proves whose the address or number is that it went to. */
function useProveOwnership(verificationType: VerificationType, contact: string) {
  const [verifyEmail] = useAuthenticationCommandVerifyEmailOwnershipMutation();
  const [verifyPhoneNumber] = useAuthenticationCommandVerifyPhoneNumberOwnershipMutation();
  return async (otp: string): Promise<string> => {
    const request =
      verificationType === 'EMAIL'
        ? verifyEmail({ email: contact, otp })
        : verifyPhoneNumber({ phone_number: contact, otp });
    // unwrap makes a failed request throw, which brings it to the catch in handleSubmit.
    return (await request.unwrap()).ownership_token;
  };
}

export const explainContactFailure = (error: unknown) =>
  explainFailure(error, templateTs1('contactChangeThing'), {
    headerText: templateTs1('contactChangeFailedHeader'),
    subheaderText: templateTs1('contactChangeFailedSubheader'),
  });
