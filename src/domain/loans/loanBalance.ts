import type { LoanPocket } from './endpoints';
import { isPaidInFull } from './loanRules';

/** What the purchase will cost, for as long as the store hasn't taken the money. */
const balanceBeforeSettlement = (pocket?: LoanPocket): number =>
  pocket?.pos_loan_terms?.pre_settlement_balance ?? pocket?.pos_loan_terms?.credit_limit ?? 0;

const payoffOf = (pocket: LoanPocket) => pocket.loan_payment_summary?.payoff_quote_now;

/** Dollars owed now. */
export function getPosLoanBalanceWithAccruedInterest(pocket?: LoanPocket): number {
  if (!pocket?.pos_loan_terms?.is_fully_settled) return balanceBeforeSettlement(pocket);
  if (isPaidInFull(pocket)) return 0;
  return payoffOf(pocket) ?? pocket.balance ?? 0;
}

/** The same for a loan that is shown alone. */
export function getSinglePosLoanBalanceAndAccruedInterest(pocket?: LoanPocket): number {
  if (!pocket?.pos_loan_terms?.is_fully_settled) return balanceBeforeSettlement(pocket);
  return payoffOf(pocket) ?? 0;
}

/** Dollars owed now on several loans together. */
export const sumPosLoanBalances = (pockets: LoanPocket[]): number =>
  pockets.reduce(
    (cents, pocket) => cents + Math.round(getPosLoanBalanceWithAccruedInterest(pocket) * 100),
    0,
  ) / 100;
