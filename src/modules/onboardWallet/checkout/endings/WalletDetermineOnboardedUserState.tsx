/*
 * Fetches the customer's wallet cards and decides from them where someone who already has the
 * wallet goes next. Once the fetch settles, leadOn claims the referral and asks canPay for a
 * usable card. Without one, the add-card screen replaces this one; with one, the customer is
 * signed in and the stack returns to WalletEcom if it is there. A failed fetch takes the loader
 * away and shows CheckoutAlert instead.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { MAX_QUERY_RETRY } from '@/core/api/constants/generalConstants';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { hasRoute } from '@/core/navigation/hasRoute';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useReplaceScreen } from '@/domain/onboarding/signUp/useReplaceScreen';
import { useClaimReferral } from '@/domain/onboarding/wallet/useReferral';
import { WalletOnboardingEnhancedLogger as logger } from '@/domain/onboarding/wallet/WalletOnboardingEnhancedLogger';
import type { WalletCard } from '@/domain/wallet/endpoints';
import { useGetWalletCardsQuery } from '@/domain/wallet/haldenWalletApi';
import { awaitWalletCard } from '@/domain/wallet/useAddWalletCard';
import { isBeingSetUp, validTamloCards } from '@/domain/wallet/walletCards';
import { CheckoutAlert } from '../CheckoutAlert';
import '@/components/walletCheckout/strings';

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
  const runAlone = useOneAtATime();
  const dispatch = useAppDispatch();
  const [isBankAwaited, setIsBankAwaited] = useState(false);
  const setUpText = {
    title: templateTs1('checkoutCardSlowTitle'),
    subtitle: templateTs1('checkoutCardSlowText'),
  };
  const loadingText = isBankAwaited ? setUpText : undefined;
  useLoader({ isLoading: !isError, variant: 'opaque', loadingText });

  // A valid card answers at once, without any wait. Otherwise the answer hangs on the first card
  // that is still being set up, if there is one.
  const canPay = async (cards: WalletCard[]) => {
    if (validTamloCards(cards).length > 0) return true;
    // Whoever reloads the page while their first card is being set up needn't type it again.
    const added = cards.find(isBeingSetUp);
    // Set before the wait, because it switches the loader to the text about a slow card. With no
    // such card the flag is false and canPay gives undefined, which leadOn takes as a no.
    setIsBankAwaited(added !== undefined);
    // The wait may end with no card or with one in another state. Only ACTIVE counts; anything
    // else leads to the add-card screen.
    return added && (await awaitWalletCard(dispatch, added.card_id))?.state === 'ACTIVE';
  };

  const leadOn = async () => {
    void track('EcomOnboardedUserQueries', { status: data ? 'success' : 'fail' });
    if (!data) {
      return logger.error(
        `WalletDetermineOnboardedUserState: Query for wallet cards failed after ${MAX_QUERY_RETRY} retries.`,
      );
    }
    await claimReferralIfUninitialized();
    if (!(await canPay(data.cards))) {
      replaceScreen('WalletEcomOnboardingAddCardScreen');
      return;
    }
    await signIn();
    // Whoever was signed in before they joined has the cards below this page.
    if (hasRoute(navigation, 'WalletEcom')) navigation.dispatch(StackActions.popTo('WalletEcom'));
  };
  // As an effect event it sees the data of the latest render, so the effect below needs to depend
  // on isFetching alone.
  const start = useEffectEvent(() => runAlone(leadOn));
  useEffect(() => {
    if (!isFetching) start();
  }, [isFetching]);
  return <CheckoutAlert isVisible={isError} />;
}
