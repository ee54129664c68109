import { useLoader } from '@/core/loader/useLoader';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useConfirmedChange } from '@/domain/banking/useConfirmedChange';

/** Changes something about a pocket. */
export function usePocketChange() {
  const { change, isBusy } = useConfirmedChange();
  useLoader({ isLoading: isBusy, variant: 'transparent' });
  return {
    isBusy,
    /** Gives whether it is done, which the toast then says over the screen that comes next. */
    change: (send: Parameters<typeof change>[0], header: string) =>
      change(send, { header, product: 'Savings', delay: ONE_SEC_IN_MS }),
  };
}
