/*
 * Tells whether the last keychain access, whose timestamp lies in the Redux store, has expired
 * under a given rule. Two inner hooks do the work: one subscribes to the timestamp and judges
 * while rendering, the other hands back a function that reads the timestamp and judges when it is
 * called. The exported hooks bind a rule to one of them and rename the verdict for their callers.
 */
import { useCallback, useMemo } from 'react';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { selectUserKeychainAccessedTimestamp } from '@/core/store/slices/userSlice';
import { FIFTEEN_MIN_IN_MS } from '@/core/time/timeConstants';
import { isUnlockExpired } from '@/platform/keychain/isUnlockExpired';

type ExpiryRule = (now: number, accessedAt: number) => boolean;

/**
 * Without a timestamp the answer is false, so a caller that must tell "never accessed" from "still
 * fresh" has to look at the timestamp returned beside it.
 */
const isExpired = (rule: ExpiryRule, accessedAt: number | undefined) =>
  accessedAt !== undefined && rule(Date.now(), accessedAt);

/** Judged once for each keychain access, not again as time passes. */
function useKeychainExpiry(rule: ExpiryRule) {
  const keychainAccessedTimestamp = useAppSelector(selectUserKeychainAccessedTimestamp);
  // Rules have to be stable, module-level functions: one written inline would be a new dependency
  // at each render and undo the memo.
  const hasExpired = useMemo(
    () => isExpired(rule, keychainAccessedTimestamp),
    [rule, keychainAccessedTimestamp],
  );
  return { hasExpired, keychainAccessedTimestamp };
}

/** Judged at each call. */
function useLazyKeychainExpiry(rule: ExpiryRule) {
  const getTimestamp = useLazySelector(selectUserKeychainAccessedTimestamp);
  return useCallback(() => {
    const keychainAccessedTimestamp = getTimestamp();
    return { hasExpired: isExpired(rule, keychainAccessedTimestamp), keychainAccessedTimestamp };
  }, [rule, getTimestamp]);
}

export function useIsBiometricsExpired() {
  const { hasExpired, keychainAccessedTimestamp } = useKeychainExpiry(isUnlockExpired);
  return { isBiometricsExpired: hasExpired, keychainAccessedTimestamp };
}

export function useLazyIsBiometricsExpired() {
  const getExpiry = useLazyKeychainExpiry(isUnlockExpired);
  const getIsBiometricsExpired = () => {
    const { hasExpired, keychainAccessedTimestamp } = getExpiry();
    return { isBiometricsExpired: hasExpired, keychainAccessedTimestamp };
  };
  return [getIsBiometricsExpired] as const;
}

/**
 * The bound itself is still inside: an access exactly `FIFTEEN_MIN_IN_MS` ago is not over, one a
 * millisecond older is.
 */
const isPasscodeSignInOver = (now: number, accessedAt: number) =>
  now - accessedAt > FIFTEEN_MIN_IN_MS;

export function useIsPasscodeSignInExpired() {
  const { hasExpired, keychainAccessedTimestamp } = useKeychainExpiry(isPasscodeSignInOver);
  return { isPasscodeSignInExpired: hasExpired, keychainAccessedTimestamp };
}

export function useLazyIsPasscodeSignInExpired() {
  const getExpiry = useLazyKeychainExpiry(isPasscodeSignInOver);
  const getIsPasscodeSignInExpired = () => {
    const { hasExpired, keychainAccessedTimestamp } = getExpiry();
    return { isPasscodeSignInExpired: hasExpired, keychainAccessedTimestamp };
  };
  return [getIsPasscodeSignInExpired] as const;
}
