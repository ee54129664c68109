import { parseToLocalDate } from '@/core/dates/readDate';
import { selectIsWalletOnlyUser } from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useGetProfileUserLimitedQuery } from '@/core/profile/profileQueries';
import { selectProfileUserLimitedFirstEnrollmentDate } from '@/core/profile/profileSelectors';
import { useShouldShowModule } from '@/core/sequencer/turns';
import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { WalletEnhancedLogger as logger } from '@/domain/wallet/walletLogger';

/** Who joined until this day knew the wallet before it had a welcome. */
const LAST_DAY_WITHOUT_WELCOME = new Date(2025, 7, 12);

/** Welcomes customers once whose first product is the wallet. */
export function useNavigateToWalletFTUX({ isReady }: { isReady: boolean }) {
  const userId = useAppSelector(selectUserId);
  const isWalletOnlyUser = useAppSelector(selectIsWalletOnlyUser);
  const isInterstitialEnabled = useBooleanFlag('wallet-only-ftux-scroll-enabled');
  const marker = useSeenMarker(`${userId}:SEEN_WALLET_WELCOME_FTUX`);
  const profile = useGetProfileUserLimitedQuery(undefined, { skip: !isWalletOnlyUser });
  const firstEnrollmentDate = useAppSelector(selectProfileUserLimitedFirstEnrollmentDate);
  const open = useOpenRoute('Wallet', { screen: 'WalletOnlyFTUXScreen' });
  const { isFirstTime } = marker;
  useShouldShowModule({
    screen: 'WalletLanding',
    module: 'wallet-ftux-interstitial',
    isReady: isReady && !marker.isLoading && !profile.isFetching,
    condition:
      isInterstitialEnabled &&
      isFirstTime &&
      isWalletOnlyUser &&
      isNewToWallet(firstEnrollmentDate),
    callback: () => {
      logger.info('Navigating to Wallet FTUX interstitial');
      logger.info(
        `Marking Wallet Welcome FTUX as seen, previous value: ${marker.storedValue ?? 'none'}`,
      );
      void marker.markAsSeen();
      open();
    },
    onSkip: () =>
      logger.info(
        `Skipping Wallet Welcome FTUX, isFirstTime: ${isFirstTime}, isWalletOnlyUser: ${isWalletOnlyUser}, isInterstitialEnabled: ${isInterstitialEnabled}, firstEnrollmentDate: ${firstEnrollmentDate}`,
      ),
  });
}

/** By the customer's own calendar. */
export function isNewToWallet(firstEnrollmentDate: string | undefined): boolean {
  const firstDay = firstEnrollmentDate && parseToLocalDate(firstEnrollmentDate);
  return Boolean(firstDay && firstDay > LAST_DAY_WITHOUT_WELCOME);
}
