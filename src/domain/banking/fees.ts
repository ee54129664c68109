import { dollarsToPennies, penniesToDollars } from '@/core/format/currency';
import type { BankingFee } from './endpoints';

/** Dollars that the bank takes now. */
export const getFeeAmount = (fee: BankingFee | undefined): number =>
  fee?.eligible ? (fee.outcome?.value ?? 0) : 0;

/** What a pocket can give, so that it also covers the fee. */
export const leaveForFee = (availableBalance: number, fee: BankingFee | undefined): number =>
  penniesToDollars(
    Math.max(dollarsToPennies(availableBalance) - dollarsToPennies(getFeeAmount(fee)), 0),
  );
