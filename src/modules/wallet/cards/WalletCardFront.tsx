/*
 * Chooses a drawing for a card in a fixed order: the Tamlo credit cards first, then a card with a
 * product token, then the art of the card's network. Only the last of these can be covered by the
 * picture at `imageUrl`. All the drawings get their size from `useCardDimensions`.
 */
import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { CardImage } from 'vantu-ui/molecules/paymentCards/CardImage';
import { CARD_BORDER_RADIUS } from 'vantu-ui/molecules/paymentCards/PressableCardImage';
import { useCardDimensions } from 'vantu-ui/molecules/paymentCards/useCardDimensions';
import { CashRewardsCard, GrovaneSpendCard } from '@/components/cards/art/creditCards';
import {
  AmericanExpressCard,
  DiscoverCard,
  MasterCardCard,
  VisaCard,
} from '@/components/cards/art/networkCards';
import { CardFrontArt } from '@/components/cards/faces/cardFaces';
import type { WalletCard } from '@/domain/wallet/endpoints';

export interface WalletCardFrontProps {
  isTamloCreditCard?: boolean;
  cardType?: WalletCard['cc_card_type'];
  cardBrand?: string;
  cardProduct?: string;
  issuer?: string;
  /** The bank's own picture, which lies over the drawn one once it is there. */
  imageUrl?: string;
}

/**
 * Keyed by `cardBrand`. The `undefined` in the type makes callers handle a brand that isn't
 * listed.
 */
const NETWORKS: Record<string, typeof VisaCard | undefined> = {
  AX: AmericanExpressCard,
  DI: DiscoverCard,
  MC: MasterCardCard,
};

/** Draws a card, so that there is one to see without its bank's picture too. */
export function WalletCardFront(props: WalletCardFrontProps) {
  const { isTamloCreditCard, cardType, cardBrand = '', cardProduct, issuer, imageUrl } = props;
  const size = useCardDimensions();
  if (isTamloCreditCard) {
    // Any type but 'GROVANE_SPEND', a missing one included, gets the cash rewards art.
    return cardType === 'GROVANE_SPEND' ? (
      <GrovaneSpendCard {...size} />
    ) : (
      <CashRewardsCard {...size} />
    );
  }
  if (cardProduct) return <CardFrontArt {...size} cardProductToken={cardProduct} />;
  // 'MC' finds MasterCardCard; a brand without an entry falls back to VisaCard.
  const NetworkCard = NETWORKS[cardBrand] ?? VisaCard;
  return (
    <>
      <NetworkCard {...size} issuer={issuer} />
      {imageUrl ? (
        <Box style={StyleSheet.absoluteFill}>
          <CardImage
            source={{ uri: imageUrl }}
            cachePolicy="discWithCacheControl"
            borderRadius={CARD_BORDER_RADIUS}
          />
        </Box>
      ) : null}
    </>
  );
}
