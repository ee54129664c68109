/** What the scanner reads off a payment card. It goes straight into the vault's fields. */
export type ScannedCard = { cardPan: string; cardExp: string; cardCVV: string };

/** The customer closed the scanner. */
export const isUserCancelledError = (error: unknown): boolean =>
  (error as { code?: unknown } | undefined)?.code === 'USER_CANCELLED';
