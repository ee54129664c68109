import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingFee } from '@/domain/banking/endpoints';
import '../strings';

/** What mailing a check costs. */
export function getFeeText(fee: BankingFee | undefined): string {
  if (fee?.eligible) {
    return templateTs1('mailACheckFeeText', {
      feeAmount: toCurrencyFormat(fee.outcome?.value ?? 0),
    });
  }
  if (!fee?.fee_waived_until_date) return templateTs1('freeText');
  return templateTs1('mailACheckTemporarilyWaivedFeeText', {
    feeWaivedUntilDate: toDateFormatInLocalTimezone(
      fee.fee_waived_until_date,
      'ln_month_ln_day_sn_year',
    ),
  });
}
