import { useNavigation } from '@react-navigation/native';
import { selectIsWalletOnlyUser } from '@/core/enrollments/enrollmentSelectors';
import { useStringFlag } from '@/core/flags/stringFlags';
import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { CHECKOUT_CHANNEL } from '@/domain/onboarding/endpoints';
import { useGetOnboardingWhoAmIQuery } from '@/domain/onboarding/whoAmIApi';

/** What the introduction leads to; it goes back to where it was opened for any other value. */
export type IntroAction = 'navigate_qr' | 'navigate_landing' | (string & {});

/** Some customers are told how paying by code works before they do so for the first time. */
export function useShowWalletFTUXIntroInterstitial() {
  const navigation = useNavigation();
  const userId = useAppSelector(selectUserId);
  const isWalletOnly = useAppSelector(selectIsWalletOnlyUser);
  const isInVariation =
    useStringFlag('wallet-ftux-intro-interstitial-experiment') === 'variation_a';
  const whoAmI = useGetOnboardingWhoAmIQuery(
    { user_id: userId },
    { skip: !userId || !isInVariation },
  );
  // They have paid in the shop's checkout before, maybe on another day.
  const isFromCheckout = whoAmI.data?.products?.vantu_wallet?.channel === CHECKOUT_CHANNEL;
  const { isFirstTime, isLoading, markAsSeen } = useSeenMarker(
    `${userId}:SEEN_WALLET_FTUX_INTERSTITIAL`,
  );
  return {
    shouldShowWalletFTUXIntroInterstitial:
      isInVariation &&
      isFirstTime &&
      !isLoading &&
      !isWalletOnly &&
      !whoAmI.isLoading &&
      !isFromCheckout,
    /** Marked first, so that nobody is told twice. */
    showWalletFTUXIntroInterstitial: async (params: { actionType: IntroAction }) => {
      await markAsSeen();
      navigation.navigate('Wallet', { screen: 'WalletFTUXIntroInterstitial', params });
    },
  };
}
