import type { ProductName } from 'vantu-ui/theme/productNames';
import {
  type CallWithStepUp,
  useIdentityVerificationStepUp,
} from '@/core/identityCheck/IdentityVerificationStepUpProvider';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import {
  useAuthenticationCommandUpdateEmailMutation,
  useAuthenticationCommandUpdatePhoneNumberMutation,
} from './authUserCommands';
import { useGetAuthenticationUserQuery } from './authUserQueries';

type ContactUpdate = Omit<CallWithStepUp<void>, 'request'> & {
  verificationType: 'EMAIL' | 'PHONE';
  /** Proves that the customer owns the new address or number. */
  ownershipToken: string;
};

/** Changes an e-mail or phone number whose ownership is proven, verifying the customer's identity if asked to. */
export function useStepUpContactUpdate(productType: ProductName = 'Brand') {
  const { callWithStepUp } = useIdentityVerificationStepUp(productType);
  const [updateEmail] = useAuthenticationCommandUpdateEmailMutation();
  const [updatePhoneNumber] = useAuthenticationCommandUpdatePhoneNumberMutation();
  return ({ verificationType, ownershipToken, ...ends }: ContactUpdate) => {
    const update = verificationType === 'EMAIL' ? updateEmail : updatePhoneNumber;
    return callWithStepUp({
      ...ends,
      request: (decisionId) =>
        update({
          ownership_token: ownershipToken,
          ...(decisionId && { stepup_decision_id: decisionId }),
        }).unwrap(),
    });
  };
}

export const POLLING_INTERVAL = 250;
export const POLLING_MAX_ITERATION = 10;

/** After a change of e-mail or phone number, waits until the record shows it as verified. */
export function useWaitForNewContact() {
  const [poll] = usePromisifiedPolling({
    query: useGetAuthenticationUserQuery,
    pollingInterval: POLLING_INTERVAL,
    pollingMaxIteration: POLLING_MAX_ITERATION,
    continuePollingIfError: true,
  });
  return {
    waitForEmail: (userId: string, email: string) =>
      poll({ userId }, (user) => user.has_verified_email && user.email === email),
    /** Takes the number as the back end writes it. */
    waitForPhoneNumber: (userId: string, phoneNumber: string) =>
      poll(
        { userId },
        (user) => user.has_verified_phone_number && user.phone_number === phoneNumber,
      ),
  };
}
