import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Why an account can't give an amount: whoever sees that it holds as much has to hear of the fee. */
export const explainLack = (fee: number | undefined, textWithoutFee: string): string =>
  fee
    ? templateTs1('transferRuleExceedsFundsWithFeeErrorText', { feeAmount: toCurrencyFormat(fee) })
    : textWithoutFee;
