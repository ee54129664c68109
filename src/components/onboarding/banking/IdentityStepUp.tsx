import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { selectApplicationId } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { usePollForApplicationDecisioningWithLoaderUX } from '@/domain/onboarding/decisions';
import { IdentityVerificationTemplate } from '../IdentityVerificationTemplate';
import { useIdentityCheck } from '../stepUps/useIdentityCheck';

interface Props {
  /** Shows what is decided after the check. */
  onDecided: (application: OnboardingApplication) => unknown;
}

/** Has the identity of an applicant checked. */
export function IdentityStepUp({ onDecided }: Props) {
  const getApplicationId = useLazySelector(selectApplicationId);
  const awaitDecision = usePollForApplicationDecisioningWithLoaderUX({ loaderVariant: 'opaque' });
  const { start, isLoading } = useIdentityCheck({
    product: 'Cash',
    async onChecked() {
      const id = getApplicationId();
      if (!id) throw new Error('No application to decide');
      const { application } = await awaitDecision(
        id,
        ApplicationStatus.IdentityVerificationRequired,
      );
      await onDecided(application);
    },
  });
  return <IdentityVerificationTemplate onButtonPress={start} isLoading={isLoading} />;
}
