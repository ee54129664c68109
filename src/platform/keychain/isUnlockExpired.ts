const UNLOCK_LASTS_MS = 15 * 60 * 1000;

/**
 * Whether the customer must show a finger or face again, also where nobody can tell because the clock was set back. Both
 * times in milliseconds.
 */
export const isUnlockExpired = (now: number, unlockedAt: number): boolean =>
  Math.abs(now - unlockedAt) > UNLOCK_LASTS_MS;
