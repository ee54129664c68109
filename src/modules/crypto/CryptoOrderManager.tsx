import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import type { CryptoPendingOrder } from '@/domain/crypto/orderReview';

const NO_ORDER: CryptoPendingOrder = {
  symbol: 'BTC',
  isSell: false,
  amount: 0,
  isPromoFlow: false,
};

type OrderManager = {
  pendingOrder: CryptoPendingOrder;
  /** Begins anew, with no more than what is given. */
  createPendingOrder: (order: Partial<CryptoPendingOrder>) => void;
};

const OrderManagerContext = createContext<OrderManager>({
  pendingOrder: NO_ORDER,
  createPendingOrder: () => {},
});

/**
 * Keeps the order that the customer is putting together for as long as the stack is open, so that opening an
 * account or adding a card on the way leads back to it.
 */
export function CryptoOrderManagerProvider({ children }: { children: ReactNode }) {
  const [pendingOrder, setPendingOrder] = useState(NO_ORDER);
  const manager = useMemo(
    () => ({
      pendingOrder,
      createPendingOrder: (order: Partial<CryptoPendingOrder>) =>
        setPendingOrder({ ...NO_ORDER, ...order }),
    }),
    [pendingOrder],
  );
  return <OrderManagerContext value={manager}>{children}</OrderManagerContext>;
}

export const useCryptoOrderManager = () => useContext(OrderManagerContext);
