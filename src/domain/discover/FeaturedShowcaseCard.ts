import type { ColorKey } from 'vantu-ui/theme/colors';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { Target } from '@/core/navigation/Target';

/** What a featured tile advertises, for the counts of what customers were shown. */
export const TILE_VARIANTS = {
  POINTS_SURGE: 'points_surge',
  GROVANE_CASHBACK: 'grovane_cashback',
  GROVANE_CASHBACK_ALT: 'grovane_cashback_alt',
  GROVANE_CASHBACK_BANKING: 'grovane_cashback_banking',
  GROVANE_CASHBACK_BANKING_ALT: 'grovane_cashback_banking_alt',
  GROVANE_PLUS: 'grovane_plus',
  CREDIT_BUILDER: 'credit_builder',
  CREDIT_BUILDER_BANKING: 'credit_builder_banking',
  CREDIT_SCORE: 'credit_score',
  CLAIM_CASH: 'claim_cash',
  GAS_REWARDS: 'gas_rewards',
  GAS_REWARDS_ALT: 'gas_rewards_alt',
  GAS_REWARDS_BANKING: 'gas_rewards_banking',
  GAS_REWARDS_BANKING_ALT: 'gas_rewards_banking_alt',
  GLOBAL_TRANSFERS: 'global_transfers',
  OVERDRAFT_PROTECTION: 'overdraft_protection',
  EARLY_PAY: 'early_pay',
  EARLY_PAY_ALT: 'early_pay_alt',
  VANTU_TO_VANTU: 'vantu_to_vantu',
  APY_BANKING: 'apy_banking',
  REFER_A_FRIEND: 'refer_a_friend',
  PAY_AUTOSAVE: 'pay_autosave',
  CREDIT_CARD_CASH_REWARDS: 'credit_card_cash_rewards',
  CREDIT_CARD_SPEND_OFFER: 'credit_card_spend_offer',
  WIRELESS: 'wireless',
  MIL_POINTS_GIVEAWAY: 'mil_points_giveaway',
  CRYPTO_PROMO: 'crypto_promo',
  PAY_LATER_PURCHASE_POWER: 'pay_later_purchase_power',
} as const;

/** One of the large tiles on top of "Discover" and of the points screen, as its hook describes it. */
export type FeaturedShowcaseCard = {
  /** By which the device remembers that the customer has seen it. */
  promotionId: string;
  product: ProductName;
  header: string;
  subheader: string;
  imageUrl: string;
  tileVariant: (typeof TILE_VARIANTS)[keyof typeof TILE_VARIANTS];
  testID: string;
  /** What a press does instead of leading to the route. */
  onPress?: () => void;
  route?: Target;
  /** For a button beside the press on the tile. */
  buttonText?: string;
  buttonOnPress?: () => void;
  /** Until then it goes before the others, and is always shown. */
  highlightedUntil?: Date;
  /** The tile counts the time down that is left until then. */
  timerExpirationDate?: Date;
  timerPrefix?: string;
  /** Of the arrows that fold the tile, where its picture asks for another colour. */
  arrowIconColorCollapsed?: ColorKey;
  arrowIconColorExpanded?: ColorKey;
};

const MAX_CARDS = 3;
const SESSIONS_PER_WINDOW = 3;

/** The highlighted cards, then others in turn: another one leads them every few sessions. */
export function getShowcaseCardsToDisplay(
  candidates: (FeaturedShowcaseCard | undefined)[],
  sessionCount: number,
): FeaturedShowcaseCard[] {
  const cards = candidates.filter((card) => card !== undefined);
  const isHighlighted = ({ highlightedUntil }: FeaturedShowcaseCard) =>
    highlightedUntil !== undefined && highlightedUntil.getTime() >= Date.now();
  const highlighted = cards.filter(isHighlighted);
  const others = cards.filter((card) => !isHighlighted(card));
  const turn = Math.floor(Math.max(0, sessionCount - 1) / SESSIONS_PER_WINDOW);
  const start = others.length && turn % others.length;
  return [...highlighted, ...others.slice(start), ...others.slice(0, start)].slice(0, MAX_CARDS);
}
