import { explainFailure } from '@/core/api/explainFailure';
import { PollingError } from '@/core/polling/PollingError';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** For whoever wanted to turn cash advance on or off. It may be on, and only the session doesn't show it yet. */
export function useTellOptFailure() {
  const dispatch = useAppDispatch();
  return (error: unknown) => {
    const isWaitOver = error instanceof PollingError;
    // The customer has left.
    if (isWaitOver && error.type === 'UNINITIALIZED') return;
    const explanation = isWaitOver
      ? {
          headerText: templateTs1('cashAdvanceOptInSlowHeader'),
          subheaderText: templateTs1('cashAdvanceOptInSlowText'),
        }
      : explainFailure(error, templateTs1('cashAdvanceThing'));
    dispatch(showErrorModal({ ...explanation, product: 'Cash' }));
  };
}
