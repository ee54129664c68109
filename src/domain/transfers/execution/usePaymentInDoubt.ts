import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { describeDoubt } from './describeDoubt';
import { type Doubt, doubtsKey, parseDoubts } from './doubts';
import { PAYMENT_KINDS } from './paymentKinds';
import type { PaymentKind } from './traces/PaymentKind';
import { useSettleDoubts } from './useSettleDoubts';

type Options = {
  /** Where the money goes, or what it is drawn from or pays back. */
  to: PaymentKind<unknown>['toldAt'];
  /** A payment is on its way, which the screen tells of itself. */
  isBusy?: boolean;
};

/**
 * Reminds customers of their latest payment in doubt: where they would make it again, and before they
 * leave that place.
 */
export function usePaymentInDoubt(options: Options): string | undefined {
  const doubt = useLatestDoubt(options);
  return doubt && describeDoubt(doubt);
}

/** The same payment, for a page that also leads to where it would show. */
export function useLatestDoubt({ to, isBusy = false }: Options): Doubt | undefined {
  useSettleDoubts();
  const { data } = useGetFromAsyncStorageQuery(doubtsKey(useAppSelector(selectUserId)));
  const latest = Object.values(parseDoubts(data))
    .filter(({ trail, ending }) => PAYMENT_KINDS[trail.type]?.toldAt === to && ending !== 'told')
    .sort((one, other) => one.since - other.since)
    .at(-1);
  return isBusy ? undefined : latest;
}
