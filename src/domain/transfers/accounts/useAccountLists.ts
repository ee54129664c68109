import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingLinkedAccountsQuery } from '@/domain/banking/bankingLinkedAccountsApi';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useGetBankingWalletDevicesSourcesQuery } from '@/domain/banking/bankingWalletDevicesApi';

type Options = {
  skip?: boolean;
  refetchOnMountOrArgChange?: boolean;
  /** False where bank accounts neither pay nor get anything. */
  withBanks?: boolean;
};

/** Loads all accounts that money can come from or go to, and tells how far they are known. */
export function useAccountLists({ withBanks = true, ...options }: Options) {
  const userId = useAppSelector(selectUserId);
  const banks = useGetBankingLinkedAccountsQuery(
    { userId, nameWithoutLastFour: true },
    { ...options, skip: options.skip || !withBanks },
  );
  const pockets = useGetBankingPocketsQuery({ userId }, options);
  // The bank may refuse to list the pockets of who has none.
  const hasPockets = useAppSelector(selectIsBankingActiveUser);
  const lists = [
    ...(hasPockets || !pockets.isError ? [pockets] : []),
    ...(withBanks ? [banks] : []),
    useGetBankingWalletDevicesSourcesQuery({ oneTimeUse: 'false', userId }, options),
  ];
  const missing = lists.filter(({ data }) => data === undefined);
  return {
    isLoading: missing.some(({ isFetching }) => isFetching),
    hasMissing: missing.length > 0,
  };
}
