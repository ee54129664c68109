/*
 * Turns a fee into one sentence: the charge if there is one, else the date until which it is
 * waived, else the caller's own words for free.
 */
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingFee } from '@/domain/banking/endpoints';
import { getFeeAmount } from '@/domain/banking/fees';
import '../strings';

/** What taking out cash costs; each screen says in its own words that it costs nothing. */
export function getFeeText(
  fee: BankingFee | undefined,
  freeTextKey: 'freeText' | 'noFeesWithdrawCash',
): string {
  // Zero and undefined both count as free below, while 2.5 gives "The fee is $2.50." even if a
  // waiver date is present.
  const amount = getFeeAmount(fee);
  if (amount) return templateTs1('feeText', { feeAmount: toCurrencyFormat(amount) });
  if (!fee?.fee_waived_until_date) return templateTs1(freeTextKey);
  return templateTs1('cashWithdrawTemporarilyWaivedFeeText', {
    feeWaivedUntilDate: toDateFormatInLocalTimezone(
      fee.fee_waived_until_date,
      'ln_month_ln_day_sn_year',
    ),
  });
}
