import { readMember } from '@/core/api/apiErrorPredicates';
import { isReplyLost } from '@/core/api/lostReply';
import { PollingError } from '@/core/polling/PollingError';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Beginning an application may be tried again at will; taking an offer may have worked all the same. */
type Step = 'Start' | 'Accept';

/** Says what didn't happen, and whether the card's bank may have heard of it. */
export function useTellFailure(step: Step) {
  const dispatch = useAppDispatch();
  return (error: unknown) => {
    // Nobody waits for it any more.
    if (error instanceof PollingError && error.type === 'UNINITIALIZED') return;
    const key = `creditCardOffer${step}${failureOf(error, step)}` as const;
    dispatch(
      showErrorModal({
        product: 'CreditCard',
        headerText: templateTs1(`${key}Header`),
        subheaderText: templateTs1(`${key}Text`),
      }),
    );
  };
}

function failureOf(error: unknown, step: Step) {
  if (error instanceof PollingError) return 'Undecided';
  const isOpen =
    step === 'Accept' ? isReplyLost(error) : typeof readMember(error, 'status') !== 'number';
  return isOpen ? 'NotReached' : 'Refused';
}
