import { templateTs1 } from '@/core/strings/templateTs1';
import {
  getPosLoanFinancialDisplayNameForDebit,
  getPosLoanFinancialNameForBankAccount,
} from '@/domain/transfers/accounts/posLoanFinancialDevice';
import type { LinkedPaymentMethod, PayLaterPaymentMethod } from './endpoints';
import './strings';

/**
 * Whoever holds a method, the app or the lender, has an id for it. Also tells which one the reply to
 * adding a method means. Empty where there is none.
 */
export function getPayLaterPaymentMethodId(
  method?: PayLaterPaymentMethod | LinkedPaymentMethod,
): string {
  if (!method) return '';
  const id =
    'financial_device_id' in method
      ? method.financial_device_id
      : 'funding_source_id' in method
        ? method.funding_source_id
        : undefined;
  return id ?? '';
}

export const isBankAccount = ({ device_type }: PayLaterPaymentMethod): boolean =>
  device_type === 'BANK_ACCOUNT';

/** What the bank or the card is called; one without a name says what it is. */
export const getPaymentMethodName = (method: PayLaterPaymentMethod): string =>
  isBankAccount(method)
    ? getPosLoanFinancialNameForBankAccount(method)
    : getPosLoanFinancialDisplayNameForDebit(method);

export const getPaymentMethodLast4 = (method: PayLaterPaymentMethod): string =>
  method.last_4 ?? method.account_number_last_4 ?? '';

/** Says how the number ends, and of the lender's own record that it is that. */
export const getFundingSourceSecondaryLabel = (method: PayLaterPaymentMethod): string =>
  templateTs1(
    method.type === 'TAMLO'
      ? 'manageLoanAutopayPaymentMethodText'
      : 'manageLoanAutopayPaymentMethodFromVostrelText',
    { last4: getPaymentMethodLast4(method) },
  );

/** The lender knows it: as its own, or because the app has told it. */
export const getIsFundingSourceRegisteredInVostrel = (method: PayLaterPaymentMethod): boolean =>
  method.type === 'VOSTREL' || Boolean(method.partner_device_id);
