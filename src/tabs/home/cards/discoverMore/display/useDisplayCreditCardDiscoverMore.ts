/*
 * Turns the customer's credit card offer into a row, with one pair of texts for cash rewards and
 * another for all else.
 */
import { useGetConstantsQuery } from '@/core/api/sharedConstants/getConstants';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardOffer } from '@/domain/creditCardOnboarding/useCreditCardOffer';
import type { DiscoverMoreDisplay } from '../DiscoverMoreItem';

export function useDisplayCreditCardDiscoverMore(): DiscoverMoreDisplay {
  const { offer, isLoading, isSkipped } = useCreditCardOffer();
  // Stays above the early return so that the same hooks run for each offer type. Only the second
  // pair of texts uses the constants.
  const { data: constants } = useGetConstantsQuery(undefined, { skip: isSkipped });
  // An offer alone isn't enough: if the check was skipped, the row stays hidden even with an offer
  // at hand.
  const display = offer !== undefined && !isSkipped;
  if (offer?.offer_type === 'CASH_REWARDS') {
    return {
      display,
      isLoading,
      primaryLabel: templateTs1('discoverMoreCreditCardCashRewardsHeader'),
      secondaryLabel: templateTs1('discoverMoreCreditCardCashRewardsSubheader'),
    };
  }
  return {
    display,
    isLoading,
    primaryLabel: templateTs1('discoverMoreCreditCardGrovaneSpendHeader'),
    secondaryLabel: templateTs1('discoverMoreCreditCardGrovaneSpendSubheader', {
      cashBack: safeToCurrencyFormat({
        value: constants?.credit_card?.grovane_spend?.welcome_bonus?.cash_back,
        includeCents: false,
      }),
    }),
  };
}
