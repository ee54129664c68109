import { selectIsWalletOnlyUser } from '@/core/enrollments/enrollmentSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useGetProfileFeatureFlagsQuery } from '@/core/profile/profileQueries';
import { useShouldShowModule } from '@/core/sequencer/turns';
import type { uiModuleSequence } from '@/core/sequencer/uiSequencerSlice';
import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { comparisonSeenKey } from '@/domain/crossSell/comparisonMarker';
import { selectMayBeOfferedChecking } from '@/domain/crossSell/mayBeOfferedChecking';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';
import { CHECKOUT_CHANNEL } from '@/domain/onboarding/endpoints';
import { useGetOnboardingWhoAmIQuery } from '@/domain/onboarding/whoAmIApi';
import { useShowPostOnboardingCrossSell } from '@/tabs/home/sequence/useShowPostOnboardingCrossSell';
import { useNavigateToWalletFTUX } from './useNavigateToWalletFTUX';

type WalletModule = (typeof uiModuleSequence)['WalletLanding'][number];

interface WalletSequenceProps {
  hasCards: boolean;
  /** Whether it is known by now what the wallet holds. */
  isReady: boolean;
}

/** Who may interrupt the customer in the wallet, in the order of their turns. */
export function WalletSequence({ hasCards, isReady }: WalletSequenceProps) {
  useShowPostOnboardingCrossSell({ screen: 'WalletLanding', isReady: true });
  useOfferCheckingToShopper();
  useNavigateToWalletFTUX({ isReady });
  usePassTurn('popovers');
  useOfferComparison({ hasCards, isReady });
  usePassTurn('cashback-toasts');
  return null;
}

/** Hands on the turn of a module that the app doesn't have. */
const usePassTurn = (module: WalletModule) =>
  useShouldShowModule({
    screen: 'WalletLanding',
    module,
    isReady: true,
    condition: false,
    callback: () => {},
  });

function useCheckingOffer() {
  const userId = useAppSelector(selectUserId);
  const { isLoading } = useGetProfileFeatureFlagsQuery({ userId }, { skip: !userId });
  return { isKnown: !isLoading, mayBeOffered: useAppSelector(selectMayBeOfferedChecking) };
}

/** Offers the checking account once to whoever joined the wallet in a partner's checkout. */
function useOfferCheckingToShopper() {
  const userId = useAppSelector(selectUserId);
  const checking = useCheckingOffer();
  const marker = useSeenMarker(`${userId}:SEEN_CHECKING_OFFER_AFTER_CHECKOUT`);
  const whoAmI = useGetOnboardingWhoAmIQuery({ user_id: userId }, { skip: !userId });
  const offerChecking = useCrossSellEntryPoint();
  useShouldShowModule({
    screen: 'WalletLanding',
    module: 'tamlo-ecomm-vantu-cash-interstitial',
    isReady: checking.isKnown && !whoAmI.isLoading && !marker.isLoading,
    condition:
      whoAmI.data?.products?.vantu_wallet?.channel === CHECKOUT_CHANNEL &&
      checking.mayBeOffered &&
      marker.isFirstTime,
    callback: () => {
      void marker.markAsSeen();
      void offerChecking({ trigger: 'TAMLO_ECOMM_POST_SIGN_IN', exitTab: 'WalletTab' });
    },
  });
}

/**
 * Shows whoever has a wallet with cards, and nothing else, once how the checking account compares. The others
 * come here by pressing the tab, and want to see the wallet.
 */
function useOfferComparison({ hasCards, isReady }: WalletSequenceProps) {
  const userId = useAppSelector(selectUserId);
  const checking = useCheckingOffer();
  const isWalletOnlyUser = useAppSelector(selectIsWalletOnlyUser);
  const marker = useSeenMarker(comparisonSeenKey(userId));
  const open = useOpenRoute('CrossSell', { screen: 'WalletDDACrossSellInterstitialComparison' });
  useShouldShowModule({
    screen: 'WalletLanding',
    module: 'wallet-dda-cross-sell-comparison-interstitial',
    isReady: isReady && checking.isKnown && !marker.isLoading,
    condition: hasCards && isWalletOnlyUser && checking.mayBeOffered && marker.isFirstTime,
    callback: () => {
      void marker.markAsSeen();
      open();
    },
  });
}
