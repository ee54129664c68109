import { skipToken } from '@reduxjs/toolkit/query/react';
import { selectNothingOnlyPrefetch } from '@/core/api/selectFromResult';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { usePolling } from '@/core/polling/usePolling';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingLinkedAccountsQuery } from '@/domain/banking/bankingLinkedAccountsApi';
import {
  useGetBankingPocketsPocketIdCombinedTransactionsQuery,
  useGetBankingPocketsQuery,
} from '@/domain/banking/bankingPocketsApi';
import { useGetBankingWalletDevicesSourcesQuery } from '@/domain/banking/bankingWalletDevicesApi';
import { usePocketTransactionsRequest } from '@/domain/banking/pockets/usePocketTransactionsRequest';
import {
  useGetUserACHTransferLimitsQuery,
  useGetUserDebitAFTSendLimitsV2Query,
  useGetUserDebitOCTSendLimitsV2Query,
  useGetUserUserIdFeaturesQuery,
} from '@/domain/bankingUser/bankingUsersApi';
import type { TransferAccount } from '../accounts/TransferAccount';

const POLLING_INTERVAL_MS = 200;
const anew = { refetchOnMountOrArgChange: true };

type Options = {
  userId: string;
  /** Reads the pockets again and again, to see what a transfer did to them. */
  poll?: boolean;
  pollingMaxIteration?: number;
};

/** Keeps what a transfer form needs loaded while it is open. Screens read it with selectors. */
export function useTransferQueries({ userId, poll = false, pollingMaxIteration }: Options) {
  const user = { userId };
  const pockets = useGetBankingPocketsQuery(user, anew);
  const polled = usePolling({
    query: useGetBankingPocketsQuery,
    args: user,
    poll,
    pollingInterval: POLLING_INTERVAL_MS,
    pollingMaxIteration,
  });
  const linkedAccounts = useGetBankingLinkedAccountsQuery(
    { userId, nameWithoutLastFour: true },
    anew,
  );
  useGetUserUserIdFeaturesQuery(user);
  const others = [
    useGetConstantsQuery(),
    useGetUserDebitOCTSendLimitsV2Query(user, anew),
    useGetUserDebitAFTSendLimitsV2Query(user, anew),
    useGetUserACHTransferLimitsQuery(user, anew),
    useGetBankingWalletDevicesSourcesQuery({ oneTimeUse: 'false', userId }, anew),
  ];

  return {
    isLoading: [pockets, polled, linkedAccounts, ...others].some(({ isLoading }) => isLoading),
    isFetching: polled.isFetching,
    hasReachedPollingMax: polled.hasReachedPollingMax,
    isInitialPocketsQueryError: pockets.isError,
    /** Without them there is nothing to choose from; those from before still do. */
    arePocketsMissing: pockets.isError && pockets.data === undefined,
    isInitialLinkedAccountsQueryError: linkedAccounts.isError,
    isPollingQueryError: polled.error !== undefined,
  };
}

/**
 * Loads a pocket's activity while the customer fills in the rest of a transfer, which is then sent
 * at once: should its reply get lost, it is looked for among what is new.
 */
export function useActivityAhead(account: TransferAccount | undefined) {
  const userId = useAppSelector(selectUserId);
  const pocketId = account?.isPocketAccount ? account.id : undefined;
  const request = usePocketTransactionsRequest({ userId, pocketId });
  useGetBankingPocketsPocketIdCombinedTransactionsQuery(request ?? skipToken, {
    selectFromResult: selectNothingOnlyPrefetch,
  });
}
