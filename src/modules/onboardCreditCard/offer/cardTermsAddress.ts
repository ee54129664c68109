import { config } from '@/core/settings/config';
import type { CreditCardOffer } from '@/domain/creditCard/application/endpoints';

/** Where the terms of an offered card can be read; empty for a tier that has none. */
export function cardTermsAddress({
  card_type,
  card_tier,
}: Pick<CreditCardOffer, 'card_type' | 'card_tier'>) {
  if (card_type === 'GROVANE_SPEND') return config.CREDIT_CARD_OFFER_TERMS_GROVANE_SPEND;
  if (card_tier === 'TIER_1') return config.CREDIT_CARD_OFFER_TERMS_PRE_QUAL_TIER_1;
  if (card_tier === 'TIER_2') return config.CREDIT_CARD_OFFER_TERMS_PRE_QUAL_TIER_2;
  return '';
}
