import { useNavigation } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import type { TimelineItem } from 'vantu-ui/molecules/timeline/TimelineRow';
import { toDetailsParams } from '@/components/transactions/useOpenTransactionDetails';
import { BANKING_TRANSACTION_FETCH_LIMIT } from '@/core/api/constants/generalConstants';
import type { Reading } from '@/core/api/reading';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  useGetBankingPocketsPocketIdCombinedTransactionsQuery,
  useGetLoanPocketsPocketIdTransactionsQuery,
} from '@/domain/banking/bankingPocketsApi';
import { selectPosLoanPocketTransactionsSnapshot } from '@/domain/banking/pockets/pocketTransactionSelectors';
import { usePocketTransactionsRequest } from '@/domain/banking/pockets/usePocketTransactionsRequest';
import {
  selectCanUseLoanActivityFeedFeatureAvailable,
  selectUsesTransactionRefreshEndpoint,
} from '@/domain/bankingUser/bankingFeatureSelectors';
import { useGetUserUserIdFeaturesQuery } from '@/domain/bankingUser/bankingUsersApi';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { getIsLoanPaused } from '@/domain/loans/loanRules';
import { useGetLoanActivityFeedWithScheduleQuery } from '@/domain/loans/posLoanApi';
import { type OpenTransaction, toActivityRow, toTransactionRow } from './timelineItems';

const limit = BANKING_TRANSACTION_FETCH_LIMIT;

/** What happened to a loan, with what is to come; while it is paused no schedule holds, and only the first counts. */
export function useLoanActivity(loan: LoanPocket): Reading<TimelineItem[]> {
  const userId = useAppSelector(selectUserId);
  const pocketId = loan.pocket_id;
  const features = useGetUserUserIdFeaturesQuery({ userId });
  const canUseFeed = useAppSelector(selectCanUseLoanActivityFeedFeatureAvailable);
  const usesFeed = canUseFeed && !getIsLoanPaused(loan);
  const usesRefreshEndpoint = useAppSelector(selectUsesTransactionRefreshEndpoint);
  const request = usePocketTransactionsRequest({ userId, pocketId });
  const isReady = !features.isLoading;

  const feed = useGetLoanActivityFeedWithScheduleQuery(
    isReady && usesFeed ? { userId, pocketId } : skipToken,
  );
  const ownList = isReady && !usesFeed;
  const transactions = useGetLoanPocketsPocketIdTransactionsQuery(
    ownList ? { userId, pocketId, limit } : skipToken,
  );
  useGetBankingPocketsPocketIdCombinedTransactionsQuery((ownList && request) || skipToken);
  const rows = useAppSelector(
    selectPosLoanPocketTransactionsSnapshot(userId, pocketId, limit, usesRefreshEndpoint),
  );

  const open = useOpenLoanTransaction();
  const source = usesFeed ? feed : transactions;
  return {
    ...source,
    currentData: usesFeed
      ? feed.currentData?.map((item) => toActivityRow(item, open))
      : transactions.currentData && rows.map((row) => toTransactionRow(row, open)),
    isFetching: !isReady || source.isFetching,
  };
}

function useOpenLoanTransaction(): OpenTransaction {
  const { navigate } = useNavigation();
  return (transaction, related) =>
    navigate('LoanDetail', {
      screen: 'LoanTransactionDetails',
      params: {
        ...toDetailsParams(transaction),
        relatedTrn: related && toDetailsParams(related),
      },
    });
}
