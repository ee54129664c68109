import { readMember } from '@/core/api/apiErrorPredicates';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useFreezeCreditCardMutation,
  useUnfreezeCreditCardMutation,
} from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCards } from '@/domain/creditCard/useCreditCards';
import './strings';

/** Stops the physical card, or lets it pay again. The card shows it at once, and takes it back after a failure. */
export function useFreezeUnfreezeCard() {
  const dispatch = useAppDispatch();
  const account_id = useCreditCardAccountId();
  const { physicalCard } = useCreditCards();
  const [freeze, freezing] = useFreezeCreditCardMutation();
  const [unfreeze, unfreezing] = useUnfreezeCreditCardMutation();
  return {
    cardFrozen: physicalCard?.frozen,
    isLoading: freezing.isLoading || unfreezing.isLoading,
    async handleFreezeUnfreezeCard() {
      if (!physicalCard || !account_id) return;
      const { frozen, cc_card_id } = physicalCard;
      const send = frozen ? unfreeze : freeze;
      const { error } = await send({ account_id, card_id: cc_card_id });
      if (!error) return;
      const isRefused = typeof readMember(error, 'status') === 'number';
      dispatch(showErrorModal({ ...explain(frozen, isRefused), product: 'CreditCard' }));
    },
  };
}

/** Whoever misses the card has to know whether somebody can pay with it. */
function explain(wasFrozen: boolean, isRefused: boolean) {
  if (!isRefused) {
    return {
      headerText: templateTs1('creditCardFreezeUnknownTitle'),
      subheaderText: templateTs1('creditCardFreezeUnknownText'),
    };
  }
  return wasFrozen
    ? {
        headerText: templateTs1('creditCardUnfreezeFailedTitle'),
        subheaderText: templateTs1('creditCardUnfreezeFailedText'),
      }
    : {
        headerText: templateTs1('creditCardFreezeFailedTitle'),
        subheaderText: templateTs1('creditCardFreezeFailedText'),
      };
}
