/** A browser can't ask for a finger or face, so what is open stays open. */
export const isUnlockExpired = (_now: number, _unlockedAt: number): boolean => false;
