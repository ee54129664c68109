/*
 * Ties the shared identity check to the application at hand: the check gets the product's colour,
 * and once it reports back, polling for the decision begins.
 */
import { useIdentityCheck } from '@/components/onboarding/stepUps/useIdentityCheck';
import { useApplicant } from '@/domain/onboarding/answers/useApplicant';
import { usePostIDVDecisioningPoll } from '@/domain/onboarding/submission/postIdvDecisioning';
import { useStepColors } from '../useStepColors';

/** Has the applicant's identity checked, and shows what is decided then. */
export function useIdentityCheckStep() {
  const getApplicant = useApplicant();
  const showDecision = usePostIDVDecisioningPoll();
  const { productColor } = useStepColors();
  return useIdentityCheck({
    product: productColor,
    // The application id is read when the check is done, not at render.
    onChecked: async () => showDecision(getApplicant().application_id),
  });
}
