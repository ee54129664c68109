import { safeToCurrencyFormat, toFormatValuePattern } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletTransaction } from '@/domain/wallet/endpoints';
import './strings';

/** Points that were earned have a plus, those that were taken back their own sign. */
export const getPointsText = (points = 0): string => {
  const rounded = Math.round(points);
  const value = `${rounded < 0 ? '' : '+'}${toFormatValuePattern(rounded)}`;
  return templateTs1('pointsTemplate', { value });
};

/** What a payment gave back, in the one line that a row has for it: points before money. */
export function getHighlight({ total_points, cashback }: WalletTransaction): string | undefined {
  if (total_points) return getPointsText(total_points);
  if (!cashback) return undefined;
  const amount = safeToCurrencyFormat({ value: cashback });
  return templateTs1('tamloWalletCashBackLabel', { amount });
}
