import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { useCrossSellNavigation } from '@/domain/crossSell/outcomes';
import { useOnCrossSellComplete } from '@/domain/crossSell/useOnCrossSellComplete';

/**
 * Gives a function that ends, once an approved customer has their account, with the step that a decided
 * application leads to.
 */
export function usePrepareOutcome() {
  const completeCrossSell = useOnCrossSellComplete();
  const goOn = useCrossSellNavigation();
  return async (application: OnboardingApplication): Promise<() => unknown> =>
    application.status === ApplicationStatus.Approved
      ? completeCrossSell({ waitForEnrollments: true, shouldNavigate: false })
      : () => goOn({ application, completeCrossSellOnApproval: false });
}
