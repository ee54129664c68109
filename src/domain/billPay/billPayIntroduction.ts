import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectCashControlCTAStatus } from '@/core/store/slices/appSelectors';
import { selectUserId } from '@/core/store/slices/userSlice';
import { lastUseKey } from '@/domain/transfers/lastUses';

/** Whether the customer has been told about paying bills, or has paid some. */
export function useIsBillPayKnown(): boolean {
  const { billPayCTASeen } = useAppSelector(selectCashControlCTAStatus);
  const { data } = useGetFromAsyncStorageQuery(
    lastUseKey(useAppSelector(selectUserId), 'LAST_BILL_PAY_FLOW'),
  );
  return billPayCTASeen || data !== undefined;
}
