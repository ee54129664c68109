/*
 * Writes interest rates as text with two decimals, bare or inside a label.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const toRate = (rate: number) => rate.toFixed(2);

/** Rates are percent; the texts serve savings, loans and cards alike. */
export const toAPY = (rate: number): string => `${toRate(rate)}%`;

/**
 * Only null and undefined take the default; a rate of 0 reads 0.00%.
 */
export const safeToAPY = ({
  value,
  defaultValue = templateTs1('apyDefaultValue'),
}: {
  value?: number | null;
  defaultValue?: string;
}): string => (value == null ? defaultValue : toAPY(value));

export const toAPYWithLabel = (rate: number): string => templateTs1('apy', { apy: toAPY(rate) });

/**
 * The start goes in without a percent sign, as the end brings the one for both.
 */
export const toSplitAPYWithLabel = (startRate: number, endRate: number): string =>
  templateTs1('splitApyRange', { apyStart: toRate(startRate), apyEnd: toAPY(endRate) });
