import { CardBack, CardFront, CardFrozen } from '@/components/cards/faces/cardFaces';
import { MyCard } from '@/components/cards/MyCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectCardClientAccessToken } from '@/domain/banking/debitCardSelectors';
import { type BankingDebitCard, CardState } from '@/domain/banking/debitCards';
import { CardDetailsCell } from './CardDetailsCell';

interface BankingMyCardProps {
  card: BankingDebitCard;
  isCardPanShown: boolean;
}

/** The checking account's card. */
export function BankingMyCard({ card, isCardPanShown }: BankingMyCardProps) {
  const { card_id, card_product_token: cardProductToken, state } = card;
  const clientAccessToken = useAppSelector(selectCardClientAccessToken(card_id));
  return (
    <MyCard
      CardFront={(face) => <CardFront {...face} cardProductToken={cardProductToken} />}
      CardFrozen={(face) => <CardFrozen {...face} cardProductToken={cardProductToken} />}
      CardBack={(size) => <CardBack {...size} cardProductToken={cardProductToken} />}
      CardBackDetails={({ isPanVisible }) => (
        <CardDetailsCell
          cardProductToken={cardProductToken}
          cardState={state}
          clientAccessToken={clientAccessToken}
          isPanVisible={isPanVisible}
        />
      )}
      isCardFrozen={state === CardState.Blocked}
      isCardPanShown={isCardPanShown}
    />
  );
}
