import { useState } from 'react';
import { useAddPayingCard } from '@/components/assetTransfer/useAddPayingCard';
import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import { selectIsCryptoUser } from '@/core/enrollments/enrollmentSelectors';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCryptoProductEnabled } from '@/domain/crypto/cryptoAvailability';
import type { CryptoOrderReviewParams, CryptoPendingOrder } from '@/domain/crypto/orderReview';
import { quoteCryptoOrder } from '@/domain/crypto/quoteCryptoOrder';
import { useCryptoOrderManager } from '../CryptoOrderManager';
import { useCryptoApplicationNavigation } from '../onboarding/useCryptoApplicationNavigation';
import type { CryptoNavigation } from '../routes';
import './strings';

const logger = new EnhancedLogger({ namespace: 'CryptoDetails', teamTag: 'CRYPTO' });

type Wanted = Omit<CryptoPendingOrder, 'isPromoFlow' | 'isRecurring'>;

interface Options {
  navigation: CryptoNavigation;
  /** Closes what the order was put together in, before another screen opens. */
  close: () => void;
}

/**
 * Takes an order to its review, with what it takes first: a crypto account, and something that pays. The order is
 * kept meanwhile.
 */
export function useSubmitCryptoOrder({ navigation, close }: Options) {
  const store = useAppStore();
  const canTrade = useCryptoProductEnabled();
  const isOwner = useAppSelector(selectIsCryptoUser);
  const { pendingOrder, createPendingOrder } = useCryptoOrderManager();
  const addPayingCard = useAddPayingCard();
  const openApplication = useCryptoApplicationNavigation({ navigation });
  const [isSubmitting, setIsSubmitting] = useState(false);
  const runAlone = useOneAtATime();

  async function lead(order: CryptoPendingOrder) {
    if (!canTrade && isOwner) {
      close();
      const headerText = templateTs1('cryptoOffHeader');
      const subheaderText = templateTs1('cryptoOffText');
      return store.dispatch(showErrorModal({ headerText, subheaderText, product: 'Crypto' }));
    }
    if (!canTrade) {
      await openApplication();
      return close();
    }
    if (!order.accountId) {
      close();
      const { amount, symbol } = order;
      return addPayingCard({ product: 'Crypto', isUnfundedFlow: true, amount, symbol });
    }
    let review: CryptoOrderReviewParams;
    try {
      review = await quoteCryptoOrder(store, order);
    } catch (error) {
      const isSellAll = order.isSell && order.quantity !== undefined;
      logger.error(`Error getting ${isSellAll ? 'sell all ' : ''}order estimate`, { error });
      close();
      const isTooMuch = isErrorOfType(error, 422, 'INSUFFICIENT_HOLDING');
      return navigation.navigate('CryptoOrderError', { fromOnboarding: false, isTooMuch });
    }
    close();
    navigation.navigate('CryptoOrderReview', review);
  }

  async function submit(order: Wanted) {
    setIsSubmitting(true);
    const wanted = { ...order, isPromoFlow: false, isRecurring: pendingOrder.isRecurring };
    createPendingOrder(wanted);
    await lead(wanted);
    setIsSubmitting(false);
  }
  return { submit: (order: Wanted) => runAlone(() => submit(order)), isSubmitting };
}
