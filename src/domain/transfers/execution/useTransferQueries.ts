import { useGetConstantsQuery } from '@/core/api/sharedConstants/getConstants';
import {
  useGetUserACHTransferLimitsQuery,
  useGetUserDebitAFTSendLimitsV2Query,
  useGetUserDebitOCTSendLimitsV2Query,
  useGetUserUserIdFeaturesQuery,
} from '@/core/bankingUser/bankingUsersApi';
import { usePolling } from '@/core/polling/usePolling';
import { useGetBankingPocketsQuery } from '@/domain/banking/endpoints/bankingPocketsApi';
import { useGetBankingWalletDevicesSourcesQuery } from '@/domain/banking/endpoints/bankingWalletDevicesApi';
import { useGetBankingLinkedAccountsQuery } from '@/domain/banking/linkedAccounts/bankingLinkedAccountsApi';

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
    isInitialLinkedAccountsQueryError: linkedAccounts.isError,
    isPollingQueryError: polled.error !== undefined,
  };
}
