import { useState } from 'react';

const MOST_FAILURES = 3;

/** Counts the failed attempts of one visit to the passcode screen. */
export function usePasscodeSignOutOnFailure() {
  const [failedAttempts, setFailedAttempts] = useState(0);
  return {
    shouldForceSignOut: failedAttempts >= MOST_FAILURES,
    incrementFailedAttempts: () => setFailedAttempts((count) => count + 1),
  };
}
