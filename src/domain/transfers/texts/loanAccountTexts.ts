import { toDateFormat } from '@/core/dates/formatDate';
import type { DateInput } from '@/core/dates/readDate';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { isDebitCard, isLinkedAccount, isPocketAccount } from '../accounts/accountKinds';
import type { TransferAccount } from '../accounts/TransferAccount';
import { getLastFourText } from './accountTexts';

/** What a pocket holds, or the last digits of a card or bank account. */
export function getAccountDescriptionForCreditBuilderOnboarding(account: TransferAccount): string {
  if (isPocketAccount(account)) return safeToCurrencyFormat({ value: account.availableBalance });
  return isDebitCard(account) || isLinkedAccount(account) ? getLastFourText(account) : '';
}

/** Until when the barcode of a loan can be scanned. */
export const toLoanBarcodeExpDate = (date: DateInput): string =>
  `${toDateFormat(date, 'st_month_sn_day_ln_year')} at ${toDateFormat(date, 'l_time')}`;
