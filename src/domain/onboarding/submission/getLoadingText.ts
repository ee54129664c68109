import { isPosLoanFlow, isPosLoanPrequalFlow, type Partner } from '@/core/products/partner';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

type Wait = { partner?: Partner; reachedPollingMax: boolean };

/** What the loader says while a submitted application is decided. */
export function getLoadingText({ partner, reachedPollingMax }: Wait) {
  if (isPosLoanFlow(partner)) {
    return {
      title: isPosLoanPrequalFlow(partner)
        ? templateTs1('posLoanPrequalLoadingTitle')
        : templateTs1('onboardingPosLoanApplicationSubmittedLoadingTitle'),
      subtitle: templateTs1('onboardingPosLoanApplicationSubmittedLoadingSubtitle'),
    };
  }
  return {
    title: templateTs1('onboardingApplicationSubmittedLoadingTitle'),
    subtitle: reachedPollingMax
      ? templateTs1('onboardingApplicationDecisioningDelayedSubtitle')
      : templateTs1('onboardingApplicationSubmittedLoadingSubtitle'),
  };
}
