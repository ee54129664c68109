import type {
  CardBrand,
  LoanAutopayDetails,
  PayLaterLoan,
  PayLaterPaymentMethod,
} from '@/domain/payLater/endpoints';
import { LoanPayableState } from '@/domain/payLater/endpoints';
import {
  getPaymentMethodLast4,
  getPaymentMethodName,
  isBankAccount,
} from '@/domain/payLater/paymentMethods';

const BRANDS: Record<CardBrand, string> = {
  AMEX: 'American Express',
  DISCOVER: 'Discover',
  MASTERCARD: 'Mastercard',
  VISA: 'Visa',
};

/** What pays a loan by itself, as the customer knows it. */
export type AutopayPayer = { name: string; last4?: string; isBank: boolean };

/** The payer that was just chosen, or the one that the loan has. */
export function getAutopayPayer(
  details?: LoanAutopayDetails,
  chosen?: PayLaterPaymentMethod,
): AutopayPayer | undefined {
  if (chosen) {
    return {
      name: getPaymentMethodName(chosen),
      last4: getPaymentMethodLast4(chosen),
      isBank: isBankAccount(chosen),
    };
  }
  if (!details) return undefined;
  const { card, bank_account, display_name } = details;
  return {
    name:
      (card && BRANDS[card.brand]) ??
      bank_account?.bank_name ??
      extractBankNameFromDisplayName(display_name),
    last4: card?.last_digits ?? bank_account?.last_digits,
    isBank: !card && bank_account !== undefined,
  };
}

/** The method that a loan's details speak of. They name it by its last digits alone. */
export function findSavedPayer(
  sources: PayLaterPaymentMethod[],
  details?: LoanAutopayDetails,
): PayLaterPaymentMethod | undefined {
  const saved = getAutopayPayer(details);
  if (!saved?.last4) return undefined;
  return sources.find(
    (source) =>
      getPaymentMethodLast4(source) === saved.last4 && isBankAccount(source) === saved.isBank,
  );
}

/** The name without the digits that end it. */
export function extractBankNameFromDisplayName(name = ''): string {
  const end = name.lastIndexOf(' ');
  return end <= 0 || end === name.length - 1 ? name : name.slice(0, end);
}

/** The lender's plans of four payments run over eight weeks, all others by the month. */
export const isPaidEveryTwoWeeks = (loan: PayLaterLoan): boolean => loan.number_of_payments === 4;

/** What is due now isn't what autopay will take. */
export const isNextAmountOpen = ({ state, autopay_enabled }: PayLaterLoan): boolean =>
  !autopay_enabled && (state === LoanPayableState.Pending || state === LoanPayableState.Delinquent);

/** Names the method as the lender wants it: by the app's id and the lender's own. */
export const toAutopayMethod = (source: PayLaterPaymentMethod) =>
  source.type === 'TAMLO'
    ? {
        type: source.type,
        financial_device_id: source.financial_device_id,
        funding_source_id: source.partner_device_id,
      }
    : {
        type: source.type,
        financial_device_id: source.funding_source_id,
        funding_source_id: source.funding_source_id,
      };
