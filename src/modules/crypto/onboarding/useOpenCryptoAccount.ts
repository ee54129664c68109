import { useAddPayingCard } from '@/components/assetTransfer/useAddPayingCard';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useWaveLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useResetNavigation } from '@/core/navigation/useResetNavigation';
import { useAppStore } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { quoteCryptoOrder } from '@/domain/crypto/quoteCryptoOrder';
import { useCryptoOrderManager } from '../CryptoOrderManager';
import type { CryptoNavigation } from '../routes';
import { backToCoin, forgetPromotion, type Page, pageAfterRefusal } from './nextPage';
import { useSendApplication } from './useSendApplication';
import './strings';

const USUAL_WAIT_MS = 10 * ONE_SEC_IN_MS;
const logger = new EnhancedLogger({ namespace: 'CryptoInAppOnboarding', teamTag: 'CRYPTO' });

/** Gives a function that opens the customer's account under the wave, and then goes on with what they were to buy. */
export function useOpenCryptoAccount({ navigation }: { navigation: CryptoNavigation }) {
  const store = useAppStore();
  const { pendingOrder } = useCryptoOrderManager();
  const sendApplication = useSendApplication();
  const addPayingCard = useAddPayingCard();
  const resetNavigation = useResetNavigation();
  const { showWaveLoader, setWaveLoaderFinishedText, hideWaveLoader } = useWaveLoader();
  const runOneAtATime = useOneAtATime();
  const { amount, symbol, accountId } = pendingOrder;

  /** Nobody goes back into an application that is sent. */
  const open = (page: Page) =>
    resetNavigation({ keepHistoryBefore: 'CryptoOnboardingEntrance', newRoutes: [page] });

  async function getWayOn(): Promise<() => unknown> {
    const outcome = await sendApplication();
    if (outcome !== 'APPLICATION_APPROVED') {
      setWaveLoaderFinishedText('');
      return () => outcome && open({ name: pageAfterRefusal(outcome) });
    }
    navigation.dispatch(forgetPromotion);
    // Those who came by a promotion have chosen no more than the coin.
    if (amount === 0) return () => backToCoin(navigation, symbol);
    if (!accountId) {
      return () => {
        backToCoin(navigation, symbol);
        addPayingCard({ product: 'Crypto', isUnfundedFlow: true, amount, symbol });
      };
    }
    try {
      const params = await quoteCryptoOrder(store, pendingOrder);
      return () => open({ name: 'CryptoOrderReview', params });
    } catch (error) {
      logger.error('Error getting order estimate', { error });
      return () => open({ name: 'CryptoOrderError', params: { fromOnboarding: true } });
    }
  }

  const openAccount = async () => {
    const show = (loadingText: string) =>
      showWaveLoader({
        loadingText,
        finishedText: templateTs1('cryptoApplicationApproved'),
        color: 'productCryptoPrimary',
      });
    show(templateTs1('cryptoApplicationSending'));
    const timer = setTimeout(show, USUAL_WAIT_MS, templateTs1('cryptoApplicationTakesLonger'));
    const goOn = await getWayOn();
    clearTimeout(timer);
    await new Promise<void>((resolve) => {
      hideWaveLoader(() => {
        goOn();
        resolve();
      });
    });
  };
  // By ear, the button can be reached below the wave.
  return () => runOneAtATime(openAccount);
}
