import { max } from 'date-fns/max';
import { toDateInLocalTimezone } from '@/core/dates/readDate';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';

type Dated = Pick<TransactionListTransaction, 'date' | 'user_transaction_date'>;

/** When the money for a bill leaves the account: the other date is that on which the customer ordered it. */
export const getPaymentDate = ({ date, user_transaction_date = date }: Dated): Date =>
  max([date, user_transaction_date].map(toDateInLocalTimezone));
