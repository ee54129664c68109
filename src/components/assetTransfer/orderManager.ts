import { createContext, useMemo, useState } from 'react';

type OrderManager<Order> = {
  pendingOrder: Order;
  /** Begins anew, with no more than what is given. */
  createPendingOrder: (order: Partial<Order>) => void;
  updatePendingOrder: (changes: Partial<Order>) => void;
};

export const createOrderContext = <Order extends object>(noOrder: Order) =>
  createContext<OrderManager<Order>>({
    pendingOrder: noOrder,
    createPendingOrder: () => {},
    updatePendingOrder: () => {},
  });

/**
 * Keeps the order that the customer is putting together for as long as a product's stack is open, so that
 * opening an account or adding a card on the way leads back to it.
 */
export function useOrderInTheMaking<Order extends object>(noOrder: Order): OrderManager<Order> {
  const [pendingOrder, setPendingOrder] = useState(noOrder);
  return useMemo(
    () => ({
      pendingOrder,
      createPendingOrder: (order) => setPendingOrder({ ...noOrder, ...order }),
      updatePendingOrder: (changes) => setPendingOrder((latest) => ({ ...latest, ...changes })),
    }),
    [pendingOrder, noOrder],
  );
}
