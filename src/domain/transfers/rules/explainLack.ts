import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAbove } from './limits';
import './strings';

/** `most` is what the account can give beside the fee. */
type Lack = { amount: number; most?: number; fee?: number };

/** Why an account can't give an amount: whoever sees that it holds as much has to hear of the fee. */
export const explainLack = ({ amount, most = 0, fee }: Lack, textWithoutFee: string): string =>
  fee && !isAbove(amount, most + fee)
    ? templateTs1('transferRuleExceedsFundsWithFeeErrorText', { feeAmount: toCurrencyFormat(fee) })
    : textWithoutFee;
