const UNLOCK_LASTS_MS = 15 * 60 * 1000;

/** Whether the customer must show a finger or face again; both times in milliseconds. */
export const isUnlockExpired = (now: number, unlockedAt: number): boolean =>
  now - unlockedAt > UNLOCK_LASTS_MS;
