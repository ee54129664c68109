/*
 * Shares one order in the making with whatever is rendered under the provider, through a context
 * read by the hook.
 */
import { type ReactNode, useContext } from 'react';
import { createOrderContext, useOrderInTheMaking } from '@/components/assetTransfer/orderManager';
import type { CryptoPendingOrder } from '@/domain/crypto/orderReview';

/**
 * An amount of 0 means none is chosen yet.
 */
const NO_ORDER: CryptoPendingOrder = {
  symbol: 'BTC',
  isSell: false,
  amount: 0,
  isPromoFlow: false,
};

const OrderContext = createOrderContext(NO_ORDER);

export const CryptoOrderManagerProvider = ({ children }: { children: ReactNode }) => (
  <OrderContext value={useOrderInTheMaking(NO_ORDER)}>{children}</OrderContext>
);

export const useCryptoOrderManager = () => useContext(OrderContext);
