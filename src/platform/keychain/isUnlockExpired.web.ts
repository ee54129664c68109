/** A browser can't ask for a finger or face. Its pages ask for the passcode instead (`guardPage`). */
export const isUnlockExpired = (_now: number, _unlockedAt: number): boolean => false;
