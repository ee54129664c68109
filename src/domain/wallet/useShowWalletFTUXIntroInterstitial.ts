import { useNavigation } from '@react-navigation/native';
import { selectIsWalletOnlyUser } from '@/core/enrollments/enrollmentSelectors';
import { useStringFlag } from '@/core/flags/stringFlags';
import { selectTamloEntryPoint } from '@/core/onboarding/onboardingSelectors';
import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** What the introduction leads to; it goes back to where it was opened for any other value. */
export type IntroAction = 'navigate_qr' | 'navigate_landing' | (string & {});

/** Some customers are told how paying by code works before they do so for the first time. */
export function useShowWalletFTUXIntroInterstitial() {
  const navigation = useNavigation();
  const userId = useAppSelector(selectUserId);
  const isWalletOnly = useAppSelector(selectIsWalletOnlyUser);
  const isFromCheckout = useAppSelector(selectTamloEntryPoint) === 'ecom';
  const isInVariation =
    useStringFlag('wallet-ftux-intro-interstitial-experiment') === 'variation_a';
  const { isFirstTime, isLoading, markAsSeen } = useSeenMarker(
    `${userId}:SEEN_WALLET_FTUX_INTERSTITIAL`,
  );
  return {
    shouldShowWalletFTUXIntroInterstitial:
      isInVariation && isFirstTime && !isLoading && !isWalletOnly && !isFromCheckout,
    /** Marked first, so that nobody is told twice. */
    showWalletFTUXIntroInterstitial: async (params: { actionType: IntroAction }) => {
      await markAsSeen();
      navigation.navigate('Wallet', { screen: 'WalletFTUXIntroInterstitial', params });
    },
  };
}
