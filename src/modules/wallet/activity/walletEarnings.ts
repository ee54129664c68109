import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getPointsText } from '@/domain/points/pointsTexts';
import type { WalletTransaction } from '@/domain/wallet/endpoints';
import './strings';

/** What a payment gave back, in the one line that a row has for it: points before money. */
export function getHighlight({ total_points, cashback }: WalletTransaction): string | undefined {
  if (total_points) return getPointsText(total_points);
  if (!cashback) return undefined;
  const amount = safeToCurrencyFormat({ value: cashback });
  return templateTs1('tamloWalletCashBackLabel', { amount });
}
