/*
 * Borrows the currency format for points, asking for no cents and a plus as the symbol.
 */
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export const formatReward = (points: number): string =>
  templateTs1('creditCardTransactionReward', {
    reward: safeToCurrencyFormat({ value: points, includeCents: false, symbol: '+' }),
  });
