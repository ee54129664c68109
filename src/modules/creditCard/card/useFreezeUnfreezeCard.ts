import {
  useFreezeCreditCardMutation,
  useUnfreezeCreditCardMutation,
} from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCards } from '@/domain/creditCard/useCreditCards';

/** Stops the physical card, or lets it pay again. The card shows it at once, and takes it back after a failure. */
export function useFreezeUnfreezeCard() {
  const account_id = useCreditCardAccountId();
  const { physicalCard } = useCreditCards();
  const [freeze, freezing] = useFreezeCreditCardMutation();
  const [unfreeze, unfreezing] = useUnfreezeCreditCardMutation();
  return {
    cardFrozen: physicalCard?.frozen,
    isLoading: freezing.isLoading || unfreezing.isLoading,
    async handleFreezeUnfreezeCard() {
      if (!physicalCard || !account_id) return;
      const { frozen, cc_card_id: card_id } = physicalCard;
      await (frozen ? unfreeze : freeze)({ account_id, card_id });
    },
  };
}
