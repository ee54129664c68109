import { readMember } from '@/core/api/apiErrorPredicates';
import { PollingError } from '@/core/polling/PollingError';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const NOT_REACHED = ['FETCH_ERROR', 'TIMEOUT_ERROR'];

/** Says why a page of the application can't be left yet, and that nothing on it is lost. */
export function useTellFailure() {
  const dispatch = useAppDispatch();
  return (error: unknown) => {
    // Nobody waits for it any more.
    if (error instanceof PollingError && error.type === 'UNINITIALIZED') return;
    const isNotReached = NOT_REACHED.includes(String(readMember(error, 'status')));
    dispatch(
      showErrorModal({
        product: 'CreditCard',
        headerText: templateTs1('creditCardOnboardingFailureHeader'),
        subheaderText: templateTs1(
          isNotReached ? 'creditCardOnboardingNotReached' : 'creditCardOnboardingRefused',
        ),
      }),
    );
  };
}

/** Makes a task that ends either way, and says when it failed. */
export function useOrTell<Args extends unknown[]>(task: (...args: Args) => Promise<unknown>) {
  const tellFailure = useTellFailure();
  return (...args: Args) => task(...args).catch(tellFailure);
}
