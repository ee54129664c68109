import type { CreditCardOffer } from '@/domain/creditCard/application/endpoints';
import type {
  CreditCardAprs,
  CreditCardConstants,
  CreditCardFees,
} from '@/domain/creditCard/sharedConstants';
import type { suffixMap } from '../../strings/creditCardOfferSchumerStrings';

/** Which card the document is about, and in which of its two tiers; or both cards in one. */
export type SchumerType = keyof typeof suffixMap;

type Card = 'cash_rewards' | 'grovane_spend';

export interface SchumerDocument {
  schumerType: SchumerType;
  apr: Partial<Record<Card, CreditCardAprs>>;
  fees: Partial<Record<Card, CreditCardFees>>;
  /** Dollars; absent before there is an offer. */
  annualFee?: number;
}

const CASH_REWARDS_TYPES = { TIER_1: 'CASH_REWARDS_T1', TIER_2: 'CASH_REWARDS_T2' } as const;

/** The document that goes with an offer, with the offer's own rate. Without one it tells of both cards. */
export function schumerDocumentOf(
  offer: CreditCardOffer | undefined,
  constants: CreditCardConstants,
): SchumerDocument {
  const { cash_rewards, grovane_spend } = constants;
  const isSpend = offer?.card_type === 'GROVANE_SPEND';
  const tier = offer?.card_tier && CASH_REWARDS_TYPES[offer.card_tier];
  const schumerType = isSpend ? 'GROVANE_SPEND' : tier;
  if (!offer || !schumerType) {
    return {
      schumerType: 'COMBO',
      apr: { cash_rewards: cash_rewards?.apr, grovane_spend: grovane_spend?.apr },
      fees: { cash_rewards: cash_rewards?.fees, grovane_spend: grovane_spend?.fees },
      annualFee: offer?.annual_fee,
    };
  }
  const card = isSpend ? 'grovane_spend' : 'cash_rewards';
  const { annual_percentage_rate: rate, annual_fee: annualFee } = offer;
  const apr = { ...constants[card]?.apr, purchases_range_min: rate, purchases_range_max: rate };
  return { schumerType, apr: { [card]: apr }, fees: { [card]: constants[card]?.fees }, annualFee };
}
