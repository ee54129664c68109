import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useGetBillersQuery } from '@/domain/billPay/billPayApi';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import type { Bill } from '../routes';

/** The biller and the pocket of a bill. */
export function useReview({ billerId, pocketId }: Bill) {
  const userId = useAppSelector(selectUserId);
  const billers = useGetBillersQuery({ userId });
  const pockets = useGetBankingPocketsQuery({ userId });
  const biller = billers.data?.find(({ biller_id }) => biller_id === billerId);
  const pocket = useAppSelector(selectTransferAccountById({ userId, accountId: pocketId }));
  return {
    query: {
      currentData: biller && pocket && { biller, pocket },
      isFetching: billers.isFetching || pockets.isFetching,
    },
    /** Lists that came, and lack one of them, haven't failed. */
    retry: () => Promise.all([billers.refetch(), pockets.refetch()]),
  };
}
