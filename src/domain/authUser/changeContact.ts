import type { ProductName } from 'vantu-ui/theme/productNames';
import {
  type CallWithStepUp,
  useIdentityVerificationStepUp,
} from '@/core/identityCheck/IdentityVerificationStepUpProvider';
import { getSession, refreshSession } from '@/core/session/getSession';
import {
  useAuthenticationCommandUpdateEmailMutation,
  useAuthenticationCommandUpdatePhoneNumberMutation,
} from './authUserCommands';

type ContactUpdate = Omit<CallWithStepUp<void>, 'request'> & {
  verificationType: 'EMAIL' | 'PHONE';
  /** As the back end writes it. */
  contact: string;
  /** Proves that the customer owns the new address or number. */
  ownershipToken: string;
};

/** A new token tells by which e-mail the passcode is taken from now on: it may be the new one. */
async function readPasscodeUser() {
  const session = await getSession();
  if (session) await refreshSession(session);
}

/** Changes an e-mail or phone number whose ownership is proven, verifying the customer's identity if asked to. */
export function useStepUpContactUpdate(productType: ProductName = 'Brand') {
  const { callWithStepUp } = useIdentityVerificationStepUp(productType);
  const [updateEmail] = useAuthenticationCommandUpdateEmailMutation();
  const [updatePhoneNumber] = useAuthenticationCommandUpdatePhoneNumberMutation();
  return ({ verificationType, contact, ownershipToken, ...ends }: ContactUpdate) => {
    const update = verificationType === 'EMAIL' ? updateEmail : updatePhoneNumber;
    return callWithStepUp({
      ...ends,
      async request(decisionId) {
        await update({
          contact,
          ownership_token: ownershipToken,
          ...(decisionId && { stepup_decision_id: decisionId }),
        }).unwrap();
        if (verificationType === 'EMAIL') await readPasscodeUser();
      },
    });
  };
}
