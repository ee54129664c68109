import { useRef, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { invalidateTags } from '@/core/api/invalidateTags';
import { PollingError } from '@/core/polling/PollingError';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';

type Change = {
  /** Sends the command. Its failure is told by the request or by the caller. */
  send: () => Promise<{ error?: unknown }>;
  /** Resolves once the record shows the change. */
  awaitRecord: () => Promise<unknown>;
  /** Said then. */
  notice: string;
};

const RECORDS = [BANKING_USER_CACHE_TAG, BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG] as const;

/** Makes one change at a time, and tells of it only when the back end shows it. */
export function useConfirmedChange() {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const [isLoading, setIsLoading] = useState(false);
  // Known at once, where a second press comes before the loader is drawn.
  const isBusy = useRef(false);

  /** Whether it was made. */
  async function change({ send, awaitRecord, notice }: Change): Promise<boolean> {
    if (isBusy.current) return false;
    isBusy.current = true;
    setIsLoading(true);
    try {
      const { error } = await send();
      if (error) {
        // It may have been made, where only the reply got lost.
        invalidateTags(dispatch, [...RECORDS]);
        return false;
      }
      await awaitRecord();
      toast.show({ header: notice, product: 'Cash' });
      return true;
    } catch (error) {
      const hasLeft = error instanceof PollingError && error.type === 'UNINITIALIZED';
      if (!hasLeft) dispatch(showErrorModal());
      return false;
    } finally {
      isBusy.current = false;
      setIsLoading(false);
    }
  }
  return { change, isLoading };
}
