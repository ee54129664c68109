import { ASSOCIATE_DISCOUNT_CARD } from '@/core/api/constants/haldenConstants';
import type { RootState } from '@/core/store/rootReducer';
import { EMPTY_ARRAY } from '@/core/store/selectors';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletCard } from './endpoints';
import { getWalletCardsSelect, getWalletDefaultCardIdSelect } from './haldenWalletApi';
import './strings';

type Listing = { includeRemoved: boolean };

export const selectAllCards =
  ({ includeRemoved }: Listing) =>
  (state: RootState): WalletCard[] =>
    getWalletCardsSelect(includeRemoved)(state).data?.cards ?? EMPTY_ARRAY;

export const selectWalletDefaultCardId = (walletId: string) => (state: RootState) =>
  getWalletDefaultCardIdSelect(walletId)(state).data?.default_card_id;

/** Takes money off a purchase, but pays nothing itself. */
export const isDiscountCard = ({ card_type }: Pick<WalletCard, 'card_type'>): boolean =>
  card_type === ASSOCIATE_DISCOUNT_CARD;

/** The cards that can pay. */
export const validTamloCards = (cards: WalletCard[]): WalletCard[] =>
  cards.filter((card) => card.state === 'ACTIVE' && !isDiscountCard(card));

const CREDIT_CARD_ISSUER = 'TAMLO';

export const isTamloCreditCard = (issuer: string | undefined): boolean =>
  issuer?.toUpperCase() === CREDIT_CARD_ISSUER;

/** The checking account's own card, which has a design of ours. */
export const isVantuDebitCard = ({
  banking_card_product_token,
}: Pick<WalletCard, 'banking_card_product_token'>): boolean => Boolean(banking_card_product_token);

/** A card of an account of ours stays in the wallet for as long as the account has it. */
export const canRemoveCard = (card: WalletCard): boolean =>
  !isVantuDebitCard(card) && !isTamloCreditCard(card.issuer);

const BRANDS: Record<string, string | undefined> = {
  AX: 'American Express',
  DI: 'Discover',
  MC: 'Mastercard',
};
const brandName = (brand: string | undefined) => (brand && BRANDS[brand]) ?? 'Visa';

/** Under which a card is listed; nothing for a card that has no name of its own. */
export const getCardName = ({
  issuer,
  brand,
  display_name,
}: {
  issuer?: string;
  brand?: string;
  display_name?: string;
}): string | undefined => display_name ?? (issuer ? `${issuer} ${brandName(brand)}` : undefined);

/** What a screen reader says for the picture of a card. */
export const getCardAccessibilityLabel = (card: {
  issuer?: string;
  brand?: string;
  type?: string;
  /** As it stands on the picture. */
  last4?: string;
}): string =>
  [card.issuer ?? templateTs1('vantuDebitCardHeader'), brandName(card.brand), card.last4]
    .filter(Boolean)
    .join(', ');

/** Its bank hasn't decided yet whether it can pay. */
export const isBeingSetUp = ({ state }: Pick<WalletCard, 'state'>): boolean =>
  !['ACTIVE', 'BLOCKED', 'REMOVED'].includes(state);

/** A card that can't pay just now is covered, and says why. */
export function getCardOverlayAndTag({ state }: Pick<WalletCard, 'state'>) {
  if (state === 'ACTIVE') return { overlay: false };
  const label = state === 'BLOCKED' ? 'tamloCardFrozenTagText' : 'tamloCardPendingTagText';
  return {
    overlay: true,
    tag: {
      label: templateTs1(label),
      ...(state === 'BLOCKED' && { iconName: 'CardFreeze' as const, reverse: true }),
    },
  };
}

/** The last one that can take over from another; the highest number was added last. */
export const getMostRecentlyAddedCard = ({
  walletCards,
  excludedCardId,
}: {
  walletCards: WalletCard[];
  excludedCardId?: string;
}): WalletCard | undefined =>
  validTamloCards(walletCards)
    .filter(({ card_id }) => card_id !== excludedCardId)
    .reduce<WalletCard | undefined>(
      (latest, card) => ((card.order ?? 0) >= (latest?.order ?? 0) ? card : latest),
      undefined,
    );
