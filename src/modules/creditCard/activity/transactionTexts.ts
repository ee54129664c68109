import type { ColorKey } from 'vantu-ui/theme/colors';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import '@/components/creditCard/strings';

export const isTransactionPurchase = (transaction?: CreditCardTransaction): boolean =>
  transaction?.type === 'PURCHASE';

/** What comes back to the customer has a plus; nothing has a minus. */
export const getAmountFormatted = ({ amount, entry_type }: CreditCardTransaction): string =>
  safeToCurrencyFormat({ value: Math.abs(amount), symbol: entry_type === 'CREDIT' ? '+$' : '$' });

type PointsLabel = { text: string; color: ColorKey; id: string };

/** What a purchase earned, once it is settled. */
export function getPointsFormatted(transaction: CreditCardTransaction): PointsLabel | undefined {
  const { status, reward_details } = transaction;
  if (!isTransactionPurchase(transaction) || status !== 'POSTED' || !reward_details?.points) {
    return undefined;
  }
  return {
    text: templateTs1('tamloWalletPointsEarnedLabel', { amount: String(reward_details.points) }),
    color: 'productPointsPrimary',
    id: reward_details.rewards_ledger_id,
  };
}
