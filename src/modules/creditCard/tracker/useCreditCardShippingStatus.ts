import { useGetCreditCardShippingStatusQuery } from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCards } from '@/domain/creditCard/useCreditCards';

/** Where the physical card is, until it is activated. */
export function useCreditCardShippingStatus() {
  const account_id = useCreditCardAccountId() ?? '';
  const { physicalCard, isLoading: isCardLoading } = useCreditCards();
  const cardId = physicalCard?.cc_card_id;
  const isExpected = physicalCard !== undefined && !physicalCard.active;
  const { currentData, isLoading } = useGetCreditCardShippingStatusQuery(
    { account_id, card_id: cardId ?? '' },
    { skip: !account_id || !isExpected },
  );
  return {
    shippingStatus: isExpected ? currentData : undefined,
    isLoading: isCardLoading || isLoading,
    cardId,
  };
}
