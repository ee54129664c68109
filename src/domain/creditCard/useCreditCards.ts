import { useGetCreditCardsQuery } from './creditCardApi';
import { useCreditCardAccountId } from './useCreditCardAccount';

/** The cards that pay from the account: the one in the customer's purse, and its number for online shops. */
export function useCreditCards() {
  const accountId = useCreditCardAccountId();
  const { data, ...query } = useGetCreditCardsQuery(
    { account_id: accountId ?? '' },
    { skip: !accountId },
  );
  const ofType = (type: 'PHYSICAL' | 'VIRTUAL') =>
    data?.cards.find(({ card_type }) => card_type === type);
  return {
    ...query,
    /** Absent until they are known. */
    cards: data?.cards,
    physicalCard: ofType('PHYSICAL'),
    virtualCard: ofType('VIRTUAL'),
  };
}
