import { readMember } from '@/core/api/apiErrorPredicates';
import { PollingError } from '@/core/polling/PollingError';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectIsCreditCardOfferInDoubt } from '@/domain/creditCard/application/applicationSelectors';
import './strings';

/** Beginning an application may be tried again at will; taking an offer may have worked all the same. */
type Step = 'Start' | 'Accept';

/** Says what didn't happen, and whether the card's bank may have heard of it. */
export function useTellFailure(step: Step) {
  const dispatch = useAppDispatch();
  const getIsInDoubt = useLazySelector(selectIsCreditCardOfferInDoubt);
  return (error: unknown) => {
    // Nobody waits for it any more.
    if (error instanceof PollingError && error.type === 'UNINITIALIZED') return;
    const isInDoubt = step === 'Accept' && getIsInDoubt();
    const key = `creditCardOffer${step}${failureOf(error, isInDoubt)}` as const;
    dispatch(
      showErrorModal({
        product: 'CreditCard',
        headerText: templateTs1(`${key}Header`),
        subheaderText: templateTs1(`${key}Text`),
      }),
    );
  };
}

function failureOf(error: unknown, isInDoubt: boolean) {
  if (error instanceof PollingError) return 'Undecided';
  if (isInDoubt) return 'InDoubt';
  return typeof readMember(error, 'status') === 'number' ? 'Refused' : 'NotReached';
}
