import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectCashControlCTAStatus } from '@/core/store/slices/appSelectors';
import { selectUserId } from '@/core/store/slices/userSlice';

/** When the customer last paid a bill on this device, in milliseconds since the epoch. */
export const lastBillPayKey = (userId: string) => `${userId}:LAST_BILL_PAY_FLOW`;

/** Whether the customer has been told about paying bills, or has paid some. */
export function useIsBillPayKnown(): boolean {
  const { billPayCTASeen } = useAppSelector(selectCashControlCTAStatus);
  const { data } = useGetFromAsyncStorageQuery(lastBillPayKey(useAppSelector(selectUserId)));
  return billPayCTASeen || data !== undefined;
}
