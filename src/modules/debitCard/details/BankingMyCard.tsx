/*
 * Fits a debit card to the general MyCard, which takes a render function for each face. These
 * close over the card's product token, so front, back, frozen face and details get the same one.
 * The state is used twice: Blocked marks the card as frozen, and the raw value goes on to the
 * details.
 */
import { CardBack, CardFront, CardFrozen } from '@/components/cards/faces/cardFaces';
import { MyCard } from '@/components/cards/MyCard';
import { type BankingDebitCard, CardState } from '@/domain/banking/debitCards';
import { CardDetailsCell } from './CardDetailsCell';

interface BankingMyCardProps {
  card: Pick<BankingDebitCard, 'state' | 'card_product_token' | 'client_access_token'>;
  /**
   * Goes to MyCard and not to the details, which follow the isPanVisible that MyCard passes them.
   */
  isCardPanShown: boolean;
}

/** A card of the checking account. */
export function BankingMyCard({ card, isCardPanShown }: BankingMyCardProps) {
  const { card_product_token: cardProductToken, state } = card;
  return (
    <MyCard
      CardFront={(face) => <CardFront {...face} cardProductToken={cardProductToken} />}
      CardFrozen={(face) => <CardFrozen {...face} cardProductToken={cardProductToken} />}
      CardBack={(size) => <CardBack {...size} cardProductToken={cardProductToken} />}
      CardBackDetails={({ isPanVisible }) => (
        <CardDetailsCell
          cardProductToken={cardProductToken}
          cardState={state}
          clientAccessToken={card.client_access_token}
          isPanVisible={isPanVisible}
        />
      )}
      isCardFrozen={state === CardState.Blocked}
      isCardPanShown={isCardPanShown}
    />
  );
}
