/*
 * Starts an identity check from the page's button and then waits for the decision on the
 * application. When the check reports that it is done, the application's id is read from the
 * store, polling runs behind an opaque loader, and the application it yields goes to `onDecided`.
 */
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { selectApplicationId } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePollForApplicationDecisioning } from '@/domain/onboarding/decisions';
import { IdentityVerificationTemplate } from '../IdentityVerificationTemplate';
import { useIdentityCheck } from '../stepUps/useIdentityCheck';
import './strings';

interface Props {
  /** Shows what is decided after the check. */
  onDecided: (application: OnboardingApplication) => unknown;
}

/** Has the identity of an applicant checked. */
export function IdentityStepUp({ onDecided }: Props) {
  const awaitDecision = useAwaitDecision();
  const { start, isLoading } = useIdentityCheck({
    product: 'Cash',
    onChecked: async () => onDecided(await awaitDecision()),
  });
  return <IdentityVerificationTemplate onButtonPress={start} isLoading={isLoading} />;
}

function useAwaitDecision() {
  const getApplicationId = useLazySelector(selectApplicationId);
  const poll = useAsyncLoader(usePollForApplicationDecisioning(), {
    variant: 'opaque',
    loadingText: { title: templateTs1('processing') },
  });
  return async () => {
    // Read when the check has ended, not while rendering, so the poll gets the id the store holds
    // at that moment.
    const id = getApplicationId();
    // Without an id there is nothing to poll for. The error rejects the wait, so `onDecided` isn't
    // called.
    if (!id) throw new Error('No application to decide');
    return (await poll(id, ApplicationStatus.IdentityVerificationRequired)).application;
  };
}
