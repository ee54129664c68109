import { toCurrencyFormat, toFormatValuePattern } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Points that were earned have a plus, those that left their own sign. */
export const getPointsText = (points = 0): string => {
  const rounded = Math.round(points);
  const value = `${rounded < 0 ? '' : '+'}${toFormatValuePattern(rounded)}`;
  return templateTs1('pointsTemplate', { value });
};

const MILLION = 1_000_000;

/** A balance in little room. It never reads as more than there is. */
export function getPointsPillValue(points = 0): string {
  if (points < MILLION)
    return templateTs1('pointsTemplate', { value: toFormatValuePattern(points) });
  const value = toFormatValuePattern(Math.floor((points / MILLION) * 10) / 10);
  return templateTs1('pointsMillionTruncateTemplate', { value });
}

/** Anything but "credit-card" went to a pocket. */
export function getRedemptionSuccessHeader(dollars = 0, redemptionType?: string) {
  const amount = toCurrencyFormat(dollars);
  return redemptionType === 'credit-card'
    ? {
        title: templateTs1('pointsRedeemCreditCardSuccessTitle', { amount }),
        subTitle: templateTs1('pointsRedeemCreditCardSuccessSubTitle'),
      }
    : { title: templateTs1('pointsRedeemCashSuccessTitle', { amount }) };
}
