import type { CreditCardOfferType } from '@/domain/creditCard/application/endpoints';
import type { CreditCardConstants } from '@/domain/creditCard/sharedConstants';
import { welcomeBonusOf } from './CreditCardOnboardingFOOCDisclosures';

const welcome_bonus = { cash_back: 75, min_spend: 500, number_of_days: 90 };
const both = {
  cash_rewards: { welcome_bonus },
  grovane_spend: { welcome_bonus: { cash_back: 50 } },
};

test.each<[CreditCardOfferType, CreditCardConstants, string | undefined]>([
  ['CASH_REWARDS', both, '$75'],
  ['GROVANE_SPEND', both, '$50'],
  ['GROVANE_SPEND', { cash_rewards: { welcome_bonus } }, undefined],
  ['CASH_REWARDS', {}, undefined],
])('the bonus of %s is what that card pays back', (card_type, constants, amount) => {
  const offer = { card_type, annual_percentage_rate: 20, credit_limit: 1000, annual_fee: 0 };
  expect(welcomeBonusOf(offer, constants)?.amount).toBe(amount);
});
