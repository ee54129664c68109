import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { selectApplication, selectPartner } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { isApplicationReadyToSubmit } from './readiness';

/** A shop that sent somebody for a loan is told apart who leaves with nothing to do but to send the application. */
export function useHasOnlyToSubmit(): boolean {
  const isTold = useBooleanFlag('pos-loan-exit-events-v2') ?? false;
  const isForLoan = isPosLoanFlow(useAppSelector(selectPartner));
  const application = useAppSelector(selectApplication);
  return (
    isTold &&
    isForLoan &&
    application !== undefined &&
    application.status !== 'APPLICATION_SUBMITTED' &&
    isApplicationReadyToSubmit(application)
  );
}
