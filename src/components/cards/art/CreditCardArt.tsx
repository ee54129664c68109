import type { CreditCardCardType } from '@/domain/creditCard/endpoints';
import type { CardArtProps } from './CardArtwork';
import { CashRewardsCard, GrovaneSpendCard } from './creditCards';

interface CreditCardArtProps extends CardArtProps {
  cardType?: CreditCardCardType;
}

/** The front of the account's credit card. */
export const CreditCardArt = ({ cardType, ...size }: CreditCardArtProps) =>
  cardType === 'GROVANE_SPEND' ? <GrovaneSpendCard {...size} /> : <CashRewardsCard {...size} />;
