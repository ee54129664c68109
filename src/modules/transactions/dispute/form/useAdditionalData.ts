import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/endpoints/bankingPocketsApi';
import type { BankingPocket } from '@/domain/banking/endpoints/pocketTypes';
import type { DisputeIntakeQuestion } from '@/domain/customerService/endpoints';
import type { DisputableTransaction } from '@/domain/transactions/disputes/DisputableTransaction';
import { useDisputableTransactions } from './useDisputableTransactions';

export type AdditionalData = {
  pockets?: BankingPocket[];
  transactions?: DisputableTransaction[];
  /** Absent once there is no further page. */
  onListEndReached?: () => unknown;
  isLoadingTransactions?: boolean;
  isFetchingTransactions?: boolean;
  /** Present when the pockets or the transactions couldn't be fetched. */
  retry?: () => unknown;
};

/** What a question offers to pick from, where that is the customer's own. */
export function useAdditionalData({ question }: { question?: DisputeIntakeQuestion }): {
  additionalData?: AdditionalData;
  isLoading: boolean;
} {
  const userId = useAppSelector(selectUserId);
  const asksForPocket = question?.field_type === 'pocket-select';
  const asksForTransactions = question?.field_type === 'transaction-select';
  const pockets = useGetBankingPocketsQuery({ userId }, { skip: !asksForPocket });
  const { isLoading, isFetching, ...list } = useDisputableTransactions({
    skip: !asksForTransactions,
  });

  if (asksForPocket) {
    const { currentData, isError, refetch } = pockets;
    return {
      additionalData: {
        pockets: currentData ?? [],
        retry: isError && !currentData ? refetch : undefined,
      },
      isLoading: pockets.isFetching && !currentData,
    };
  }
  if (!asksForTransactions) return { isLoading: false };
  return {
    additionalData: {
      ...list,
      isLoadingTransactions: isLoading,
      isFetchingTransactions: isFetching,
    },
    isLoading,
  };
}
