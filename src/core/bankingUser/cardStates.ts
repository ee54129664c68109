/** Whether a debit card can be used. */
export const CardState = {
  Active: 'ACTIVE',
  Blocked: 'BLOCKED',
  Terminated: 'TERMINATED',
} as const;
export type CardState = (typeof CardState)[keyof typeof CardState];

/** Where a new debit card is. */
export const CardTrackingState = {
  Ordered: 'ORDERED',
  Shipped: 'SHIPPED',
  Arrived: 'ARRIVED',
} as const;
export type CardTrackingState = (typeof CardTrackingState)[keyof typeof CardTrackingState];
