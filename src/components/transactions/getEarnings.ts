import type { ColorKey } from 'vantu-ui/theme/colors';
import { toCurrencyFormat, toFormatValuePattern } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import '@/domain/transactions/strings';

type Earned = {
  rewards?: readonly { amount: number }[];
  points?: readonly { payout: number }[];
};

/** What the transaction gave back, each kind in a line of its own. */
export function getEarnings({ rewards, points }: Earned): { text: string; color: ColorKey }[] {
  const cashBack = sum(rewards?.map(({ amount }) => amount));
  const payout = sum(points?.map((entry) => entry.payout));
  const lines = [
    cashBack && templateTs1('transactionCellCashBack', { amount: toCurrencyFormat(cashBack) }),
    payout && templateTs1('transactionCellPoints', { points: toFormatValuePattern(payout) }),
  ];
  return lines.flatMap((text) => (text ? [{ text, color: 'accentG' as const }] : []));
}

const sum = (values: number[] = []) => values.reduce((total, value) => total + value, 0);

/** The payouts that a row of activity shows. */
export const buildPointsTileProps = ({ points }: Pick<TransactionListTransaction, 'points'>) =>
  (points ?? []).flatMap(({ payout, metadata, ...rest }) =>
    payout ? [{ ...rest, payout, display_name: metadata?.display_name }] : [],
  );

/** The rewards that a row of activity shows. */
export const buildRewardsTileProps = ({
  reward,
  rewards,
}: Pick<TransactionListTransaction, 'reward' | 'rewards'>) => {
  const earned = rewards?.length ? rewards : [reward];
  return earned.flatMap((entry) => (entry?.amount ? [{ ...entry, amount: entry.amount }] : []));
};
