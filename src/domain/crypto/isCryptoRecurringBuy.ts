/** Of an order, or of what a banking transaction tells of its order. */
export const isCryptoRecurringBuy = (order?: { order_type?: string }): boolean =>
  order?.order_type === 'RECURRING';
