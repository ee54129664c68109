import { PollingError, type PollingQueryError } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useGetBankingWalletDeviceQuery } from './bankingWalletDevicesApi';
import type { WalletDevice } from './endpoints';

type Status = WalletDevice['device_status']['status'];

type Patience = { pollingInterval: number; pollingMaxIteration: number };

/**
 * Gives a function that resolves with a new card once it is settled, or with nothing if it takes too long, which
 * `noteLate` can log.
 */
export function useWaitForWalletDevice(
  patience: Patience,
  settled: Status[],
  noteLate?: (lastFailure?: PollingQueryError) => void,
) {
  const [wait] = usePromisifiedPolling({
    ...patience,
    query: useGetBankingWalletDeviceQuery,
    // The bank may not know the card yet.
    continuePollingIfError: true,
  });
  return (deviceId: string): Promise<WalletDevice | undefined> =>
    wait({ deviceId }, ({ device_status }) => settled.includes(device_status.status)).catch(
      (error) => {
        if (!(error instanceof PollingError) || error.type !== 'REACHED_MAX_ITERATION') throw error;
        noteLate?.(error.queryError);
        return undefined;
      },
    );
}
