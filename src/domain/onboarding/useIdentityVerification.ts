import { usePersonaIdentityInquiry } from '@/core/identityCheck/startPersona';
import { useStartIdentityVerificationMutation } from '@/core/identityCheck/stepUpDecisions';
import {
  selectDDAPartnerBank,
  selectDecisionId,
  selectPartnerBank,
} from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';

/** Runs the identity check that the decision on an application waits for. */
export function useIdentityVerification() {
  const getDecisionId = useLazySelector(selectDecisionId);
  const getPartnerBank = useLazySelector(selectPartnerBank);
  const getAssignedBank = useLazySelector(selectDDAPartnerBank);
  const [start, { isLoading: isLoadingCredentials }] = useStartIdentityVerificationMutation();

  const getPersonaCredentials = async () => {
    const decision_id = getDecisionId();
    if (!decision_id) throw new Error('No decision ID available');
    const partner_bank = getPartnerBank() ?? getAssignedBank();
    const reply = await start({ decision_id, partner_bank }).unwrap();
    return {
      personaInquiryId: reply.persona_inquiry_id,
      personaSessionToken: reply.persona_session_token,
    };
  };
  const { isLoading, isPersonaInquiryInProgress, startPersonaIdentityInquiry } =
    usePersonaIdentityInquiry({ getPersonaCredentials, isLoadingCredentials });
  return {
    isLoading,
    isPersonaInquiryInProgress,
    /** Nothing comes back when the back end had no check to start. */
    startIdentityVerificationFlow: startPersonaIdentityInquiry,
  };
}
