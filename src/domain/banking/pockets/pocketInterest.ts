import type { BankingPocket } from '../endpoints/pocketTypes';
import { toAPYWithLabel } from './apyTexts';

/** Percent a year, up to the cap. */
export const getPocketInterestRate = (pocket: BankingPocket) => pocket.interest_rate;
/** Dollars that earn the rate; 0 for a pocket without interest. */
export const getPocketInterestRateCap = (pocket: BankingPocket): number =>
  pocket.interest_rate_cap ?? 0;
/** Percent a year of what lies above the cap. */
export const getPocketSplitInterestRate = (pocket: BankingPocket) => pocket.split_interest_rate;

/** The rate that all the pockets earn, as a label; empty when they don't share one. */
export function commonInterestRateLabel(pockets: BankingPocket[]): string {
  const [rate, ...others] = new Set(pockets.map(getPocketInterestRate));
  return rate === undefined || others.length > 0 ? '' : toAPYWithLabel(rate);
}
