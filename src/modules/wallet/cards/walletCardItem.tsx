import type { PressableCardImageProps } from 'vantu-ui/molecules/paymentCards/PressableCardImage';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletCard } from '@/domain/wallet/endpoints';
import {
  getCardAccessibilityLabel,
  getCardOverlayAndTag,
  isTamloCreditCard,
  isVantuDebitCard,
} from '@/domain/wallet/walletCards';
import type { CardSettingsParams } from '../routes';
import { WalletCardFront, type WalletCardFrontProps } from './WalletCardFront';

export type PressableCardImageItem = PressableCardImageProps & { testID: string };

export interface WalletCardNavigation {
  navigate(name: 'Card' | 'Wallet', params: { screen: string; params?: object }): void;
}

/** What a card says of itself in the words of its settings. */
const toSettings = (card: WalletCard): CardSettingsParams => ({
  cardId: card.card_id,
  issuer: card.issuer ?? '',
  imageUrl: card.card_art_front?.resource_url,
  cardBrand: card.card_brand,
  cardDigitsText: getDigitsText(card),
  lastFour: card.last_4,
  cardState: card.state,
  cardProductToken: card.banking_card_product_token,
  billingAddressToken: card.billing_address_token,
  type: card.card_type,
  creditCardType: card.cc_card_type,
});

/** The account's own card has its number on its back. */
const getDigitsText = (card: WalletCard): string | undefined =>
  card.last_4 && !isVantuDebitCard(card)
    ? templateTs1('walletCardNumberText', { lastFour: card.last_4 })
    : undefined;

/** The account's own card has a screen of its own, every other card its settings in the wallet. */
const getOnPressWalletCard = (card: WalletCard, navigation: WalletCardNavigation) => () =>
  isVantuDebitCard(card)
    ? navigation.navigate('Card', { screen: 'CardDetails', params: { context: 'wallet' } })
    : navigation.navigate('Wallet', { screen: 'CardSettings', params: toSettings(card) });

/** How a card lies in the stack on the wallet's first screen. */
export const getPressableCardImageItem = (
  card: WalletCard,
  navigation: WalletCardNavigation,
): PressableCardImageItem => ({
  ...getCardPicture(toSettings(card)),
  accessibilityLabel: getCardAccessibilityLabel({
    issuer: card.issuer,
    brand: card.card_brand,
    type: card.card_type,
    last4: getDigitsText(card),
  }),
  ...getCardOverlayAndTag(card),
  analytics: [
    isTamloCreditCard(card.issuer)
      ? 'WalletCreditCardImageAccordionItem'
      : 'TamloCardImageAccordionItem',
  ],
  onPress: getOnPressWalletCard(card, navigation),
  testID: `${card.card_id}-card-image-item`,
});

/** How a card looks, wherever it is shown. */
export function getCardPicture(card: CardSettingsParams): Partial<PressableCardImageProps> {
  const { issuer, cardBrand, cardProductToken, creditCardType, cardDigitsText } = card;
  if (isTamloCreditCard(issuer)) {
    return { CardImageNode: drawn({ isTamloCreditCard: true, cardType: creditCardType }) };
  }
  // The app's own cards have no other picture than ours.
  const imageUrl = cardProductToken ? undefined : card.imageUrl;
  return {
    cardDigitsText,
    CardImageNode: drawn({ cardBrand, cardProduct: cardProductToken, issuer, imageUrl }),
  };
}

const drawn = (card: WalletCardFrontProps) => () => <WalletCardFront {...card} />;
