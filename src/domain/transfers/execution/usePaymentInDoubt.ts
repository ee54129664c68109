import { toDateFormat } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type Doubt, doubtsKey, parseDoubts } from './doubts';
import { useSettleDoubts } from './useSettleDoubts';
import './strings';

type Options = {
  /** Where the money goes, or what it is drawn from or pays back. */
  to:
    | 'people'
    | 'mail'
    | 'biller'
    | 'accounts'
    | 'account from pay'
    | 'cash advance'
    | 'credit card'
    | 'loan';
  /** A payment is on its way, which the screen tells of itself. */
  isBusy: boolean;
};

/** Reminds customers of their latest payment in doubt where they would make it again. */
export function usePaymentInDoubt({ to, isBusy }: Options): string | undefined {
  useSettleDoubts();
  const { data } = useGetFromAsyncStorageQuery(doubtsKey(useAppSelector(selectUserId)));
  const latest = Object.values(parseDoubts(data))
    .filter((doubt) => endOf(doubt) === to)
    .sort((one, other) => one.since - other.since)
    .at(-1);
  if (!latest || isBusy) return undefined;
  return templateTs1(latest.isMade ? 'paymentMadeAfterAllText' : 'paymentInDoubtText', {
    amount: toCurrencyFormat(latest.amount),
    payee: latest.payee,
    time: toDateFormat(new Date(latest.since), 'l_time'),
  });
}

const ENDS: Record<string, Options['to']> = {
  'pocket-to-person': 'people',
  'mailed-check': 'mail',
  'bill-payment': 'biller',
  'pay-to-pocket': 'account from pay',
  'cash-advance': 'cash advance',
  'credit-card-payment': 'credit card',
  'loan-payment': 'loan',
};

const endOf = ({ trail }: Doubt): Options['to'] =>
  ('type' in trail ? ENDS[trail.type] : undefined) ?? 'accounts';
