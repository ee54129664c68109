import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '../endpoints';
import './strings';

/** Percent a year, up to the cap. */
export const getPocketInterestRate = (pocket: BankingPocket) => pocket.interest_rate;
/** Dollars that earn the rate; 0 for a pocket without interest. */
export const getPocketInterestRateCap = (pocket: BankingPocket): number =>
  Number(pocket.interest_rate_cap ?? 0);
/** Percent a year of what lies above the cap. */
export const getPocketSplitInterestRate = (pocket: BankingPocket) => pocket.split_interest_rate;

/** The rate that all the pockets earn, as a label; empty when they don't share one. */
export function commonInterestRateLabel(pockets: BankingPocket[]): string {
  const [rate, ...others] = new Set(pockets.map(getPocketInterestRate));
  return rate === undefined || others.length > 0 ? '' : toAPYWithLabel(rate);
}

/** Rates are percent; the texts serve savings, loans and cards alike. */
export const toAPY = (rate: number): string => `${toRate(rate)}%`;

export const toAPYWithLabel = (rate: number): string => templateTs1('apy', { apy: toAPY(rate) });

export const toSplitAPYWithLabel = (startRate: number, endRate: number): string =>
  templateTs1('splitApyRange', { apyStart: toRate(startRate), apyEnd: toAPY(endRate) });

export const safeToAPY = ({
  value,
  defaultValue = templateTs1('apyDefaultValue'),
}: {
  value?: number | null;
  defaultValue?: string;
}): string => (value == null ? defaultValue : toAPY(value));

const toRate = (rate: number) => rate.toFixed(2);

/** Percent of purchases that the plus tier pays back. */
export const CASH_PLUS_PERCENT = 3;
/** Dollars that it pays back in a month, at most. */
export const CASH_PLUS_PER_MONTH_SPENT = 150;
