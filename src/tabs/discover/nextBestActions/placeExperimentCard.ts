import {
  EXPERIMENT_CARD_IDS,
  getValuePropExpNumDays,
  isVariantValuePropCard,
} from '@/domain/discover/cardDates';
import type { DiscoverCarouselCard } from '@/domain/discover/DiscoverCarouselCard';

/** For its first days a card that is tried stands alone. */
const LAST_DAY_ALONE = 5;

const standsAlone = ({ highlightedUntil }: DiscoverCarouselCard) =>
  getValuePropExpNumDays(highlightedUntil) <= LAST_DAY_ALONE;

const without = (cards: DiscoverCarouselCard[], ids: string[]) =>
  cards.filter(({ id }) => !ids.includes(id));

/** Puts a card for the paid tier first, with none beside it that says the same. */
export function populateDirectDepositValuePropCard(
  card: DiscoverCarouselCard | undefined,
  cards: DiscoverCarouselCard[],
): DiscoverCarouselCard[] {
  if (!card) return cards;
  const { DD_VALUE_PROP_EXP_PLUS: plain, DD_VALUE_PROP_EXP_CREDIT_BUILDER: builder } =
    EXPERIMENT_CARD_IDS;
  // The plain card is what the others are compared with, and changes nothing else.
  if (!isVariantValuePropCard(card.id)) return [card, ...without(cards, [plain])];
  return standsAlone(card) ? [card] : [card, ...without(cards, [plain, builder])];
}

/** The same for a card that offers the checking account to a customer of the wallet. */
export function populateDDAValuePropCard(
  card: DiscoverCarouselCard | undefined,
  cards: DiscoverCarouselCard[],
): DiscoverCarouselCard[] {
  if (!card) return cards;
  return standsAlone(card) ? [card] : [card, ...without(cards, [card.id])];
}
