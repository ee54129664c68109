import { useLoader } from '@/core/loader/useLoader';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { findPocket } from '@/domain/banking/pockets/pocketRules';
import { useConfirmedChange } from '@/domain/banking/useConfirmedChange';

type PocketChange = {
  /** Sends the command, whose own failure the error modal tells. */
  send: () => Promise<{ error?: unknown }>;
  /** Given the pocket as the back end lists it by now; absent once it is gone. */
  isDone: (pocket?: BankingPocket) => boolean;
  /** Said once it is done, over the screen that comes next. */
  toast: string;
};

/** Changes something about a pocket, and counts it as done only when the list of pockets says so. */
export function usePocketChange(pocketId: string) {
  const userId = useAppSelector(selectUserId);
  const [awaitPockets] = usePromisifiedPolling({ query: useGetBankingPocketsQuery });
  const { change, isBusy } = useConfirmedChange();
  useLoader({ isLoading: isBusy, variant: 'transparent' });
  return {
    isBusy,
    /** Whether it is done. */
    change: ({ send, isDone, toast: header }: PocketChange) =>
      change({
        send,
        awaitRecord: () =>
          awaitPockets({ userId }, (pockets) => isDone(findPocket(pockets, pocketId))),
        toast: { header, product: 'Savings', delay: ONE_SEC_IN_MS },
      }),
  };
}
