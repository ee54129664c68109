import type { CreditCardAccount } from '@/domain/creditCard/endpoints';

type Balance = Pick<CreditCardAccount, 'total_balance' | 'pending_transactions'> & {
  credit_limit?: number;
};

/** How much of the limit is used, without and with what isn't posted yet; above 1 where it is exceeded. */
export function getCreditLimitProgress(account: Balance) {
  const { credit_limit, total_balance, pending_transactions } = account;
  const shareOf = (amount: number) => (credit_limit ? amount / credit_limit : 0);
  return {
    mainProgress: shareOf(total_balance),
    secondaryProgress: shareOf(total_balance + pending_transactions),
  };
}
