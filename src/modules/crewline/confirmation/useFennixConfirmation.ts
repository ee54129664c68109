import { templateTs1 } from '@/core/strings/templateTs1';
import { useFennixDataQuery } from '@/domain/crewline/crewlineApi';
import type { PaymentMethod } from '@/domain/crewline/endpoints';
import {
  authorizationFor,
  type ChosenAdvance,
  deductionDatesOf,
  offerOf,
  toShortCurrencyFromPennies,
} from './buildAdvance';
import '../strings';

const DESTINATIONS: Partial<Record<PaymentMethod, string>> = {
  D2C: 'fennixConfirmDepositToCashPickup',
  RTP: 'fennixConfirmDepositToLinkedBank',
};

/** What the customer reads before they agree to an advance. */
export function useFennixConfirmation({ amount, paymentMethod }: ChosenAdvance) {
  const { data } = useFennixDataQuery();
  const offer = offerOf(data);
  const formattedAmount = toShortCurrencyFromPennies(amount);
  const date = deductionDatesOf(offer).join(', ');
  const rows = [
    {
      label: templateTs1('fennixConfirmDepositToLabel'),
      value: templateTs1(DESTINATIONS[paymentMethod] ?? 'fennixConfirmDepositToTamloDebit'),
    },
    {
      label: templateTs1('fennixConfirmDeductFromLabel'),
      value: date
        ? templateTs1('fennixConfirmDeductFromValue', { date })
        : templateTs1('fennixConfirmDeductFromNext'),
    },
  ];
  if (paymentMethod === 'D2C') {
    rows.push({
      label: templateTs1('fennixConfirmFeeLabel'),
      value: templateTs1('fennixDestinationExpeditedFee'),
    });
  }
  return {
    formattedAmount,
    rows,
    term: authorizationFor(offer, amount),
    termsPrefix: templateTs1('fennixConfirmTermsPrefix', { amount: formattedAmount }),
    termsLink: templateTs1('fennixConfirmTermsLink'),
    termsSuffix: templateTs1('fennixConfirmTermsSuffix'),
    ctaText: templateTs1('fennixConfirmDepositButton', { amount: formattedAmount }),
  };
}
