import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useDelinquentLoanAlert } from './useDelinquentLoanAlert';

/** Remembers what there is to tell now as told. */
export function useDelinquentLoanAlertSeen() {
  const late = useDelinquentLoanAlert();
  return async () => {
    if (late) await setItemInAsyncStorage(late.seenKey, BOOLEAN_ASYNC_STORAGE_TRUE);
  };
}
