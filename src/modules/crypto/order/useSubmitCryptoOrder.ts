import { useRef, useState } from 'react';
import { useAddPayingCard } from '@/components/assetTransfer/useAddPayingCard';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import { useCryptoProductEnabled } from '@/domain/crypto/cryptoAvailability';
import type { CryptoOrderReviewParams, CryptoPendingOrder } from '@/domain/crypto/orderReview';
import { quoteCryptoOrder } from '@/domain/crypto/quoteCryptoOrder';
import { useCryptoOrderManager } from '../CryptoOrderManager';
import { useCryptoApplicationNavigation } from '../onboarding/useCryptoApplicationNavigation';
import type { CryptoNavigation } from '../routes';

const logger = new EnhancedLogger({ namespace: 'CryptoDetails', teamTag: 'CRYPTO' });

interface Options {
  navigation: CryptoNavigation;
  /** Closes what the order was put together in, before another screen opens. */
  close: () => void;
  /** The customer came to set up a recurring buy. */
  fromRecurringBuysSettings?: boolean;
}

/**
 * Takes an order to its review, with what it takes first: a crypto account, and something that pays. The order is
 * kept meanwhile.
 */
export function useSubmitCryptoOrder(options: Options) {
  const { navigation, close, fromRecurringBuysSettings } = options;
  const store = useAppStore();
  const canTrade = useCryptoProductEnabled();
  const { createPendingOrder } = useCryptoOrderManager();
  const addPayingCard = useAddPayingCard();
  const openApplication = useCryptoApplicationNavigation({ navigation });
  const [isSubmitting, setIsSubmitting] = useState(false);
  const isUnderWay = useRef(false);

  async function lead(order: CryptoPendingOrder) {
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
      logger.error('Error getting order estimate', { error });
      close();
      return navigation.navigate('CryptoOrderError', { fromOnboarding: false });
    }
    close();
    navigation.navigate('CryptoOrderReview', { ...review, fromRecurringBuysSettings });
  }

  async function submit(order: Omit<CryptoPendingOrder, 'isPromoFlow'>) {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsSubmitting(true);
    const wanted = { ...order, isPromoFlow: false };
    createPendingOrder(wanted);
    await lead(wanted);
    setIsSubmitting(false);
    isUnderWay.current = false;
  }
  return { submit, isSubmitting };
}
