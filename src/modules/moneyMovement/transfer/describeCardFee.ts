import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/transfers/texts/strings';

/** The fee of a push to a card comes on top of the amount. */
export const describeCardFee = (amount: number, fee: number): string =>
  templateTs1('transferFeeText', {
    fee: toCurrencyFormat(fee),
    total: toCurrencyFormat(amount + fee),
  });
