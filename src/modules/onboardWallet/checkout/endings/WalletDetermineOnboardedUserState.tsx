import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { MAX_QUERY_RETRY } from '@/core/api/constants/generalConstants';
import { useLoader } from '@/core/loader/useLoader';
import { hasRoute } from '@/core/navigation/hasRoute';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useReplaceScreen } from '@/domain/onboarding/signUp/useReplaceScreen';
import { useClaimReferral } from '@/domain/onboarding/wallet/useReferral';
import { WalletOnboardingEnhancedLogger as logger } from '@/domain/onboarding/wallet/WalletOnboardingEnhancedLogger';
import { useGetWalletCardsQuery } from '@/domain/wallet/haldenWalletApi';
import { validTamloCards } from '@/domain/wallet/walletCards';
import { CheckoutAlert } from '../CheckoutAlert';

/** Leads whoever has the wallet to its cards, or to their first one. */
export function WalletDetermineOnboardedUserState() {
  const { data, isError, isFetching } = useGetWalletCardsQuery(
    { includeRemoved: false },
    { refetchOnMountOrArgChange: true },
  );
  const track = useAnalyticsTrack();
  const navigation = useNavigation();
  const { signIn } = useSessionManager();
  const replaceScreen = useReplaceScreen();
  const { claimReferralIfUninitialized } = useClaimReferral();
  useLoader({ isLoading: !isError, variant: 'opaque' });

  const leadOn = useEffectEvent(async () => {
    void track('EcomOnboardedUserQueries', { status: data ? 'success' : 'fail' });
    if (!data) {
      return logger.error(
        `WalletDetermineOnboardedUserState: Query for wallet cards failed after ${MAX_QUERY_RETRY} retries.`,
      );
    }
    await claimReferralIfUninitialized();
    if (validTamloCards(data.cards).length === 0) {
      replaceScreen('WalletEcomOnboardingAddCardScreen');
      return;
    }
    await signIn();
    // Whoever was signed in before they joined has the cards below this page.
    if (hasRoute(navigation, 'WalletEcom')) navigation.dispatch(StackActions.popTo('WalletEcom'));
  });
  useEffect(() => {
    if (!isFetching) void leadOn();
  }, [isFetching]);
  return <CheckoutAlert isVisible={isError && !isFetching} />;
}
