import { dollarsToPennies, penniesToDollars, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PointsLedgerEntry } from './endpoints';
import './strings';

/** What the texts name: 100 points are worth $1, and only purchases of $10 or more earn any. */
export const POINTS_CONVERSION = { dollar: 1, points: 100 };
export const REQUIRED_DOLLAR_SPENT = 10;

/** The fewest points that can be turned into money. */
export const POINTS_MIN_REDEMPTION_AMOUNT = 25;

/** A point is worth a cent. */
export const getPointsToDollar = penniesToDollars;
export const getDollarToPoints = dollarsToPennies;

/** Why points can't be turned into so many dollars; nothing where they can. A part of a point buys nothing. */
export function getRedeemPointsRulesTextError(
  balance: number,
  dollars: number,
  minDollars = getPointsToDollar(POINTS_MIN_REDEMPTION_AMOUNT),
): string | undefined {
  const points = getDollarToPoints(dollars);
  if (points < getDollarToPoints(minDollars)) {
    return templateTs1('pointsMinRedemptionError', {
      dollarValue: toCurrencyFormat(minDollars),
      points: String(POINTS_MIN_REDEMPTION_AMOUNT),
    });
  }
  const redeemable = Math.floor(balance);
  if (points <= redeemable) return undefined;
  return templateTs1('insufficientPointsError', {
    value: toCurrencyFormat(getPointsToDollar(redeemable)),
  });
}

/** How many of an entry's points its boost has added. */
export const geBoostTierValue = (
  { entry_amount }: Pick<PointsLedgerEntry, 'entry_amount'>,
  multiplier: number,
): number => (multiplier > 0 ? Math.round(entry_amount - entry_amount / multiplier) : 0);
