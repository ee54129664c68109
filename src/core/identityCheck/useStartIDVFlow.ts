import { useStartIdentityVerificationMutation } from '@/core/risk/stepUpDecisions';
import { startPersona } from './startPersona';

/** Gives a function that has the customer's identity checked for a decision of the risk service. */
export function useStartIDVFlow() {
  const [start, { isLoading }] = useStartIdentityVerificationMutation();
  const startIDVFlow = async (decisionId: string) => {
    const reply = await start({ decision_id: decisionId }).unwrap();
    return startPersona({
      inquiryID: reply.persona_inquiry_id,
      sessionToken: reply.persona_session_token,
    });
  };
  return [startIDVFlow, { isLoading }] as const;
}
