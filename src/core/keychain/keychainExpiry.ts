import { useCallback, useMemo } from 'react';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { selectUserKeychainAccessedTimestamp } from '@/core/store/slices/userSlice';

type ExpiryRule = (now: number, accessedAt: number) => boolean;

const isExpired = (rule: ExpiryRule, accessedAt: number | undefined) =>
  accessedAt !== undefined && rule(Date.now(), accessedAt);

/** Judged once for each keychain access, not again as time passes. */
export function useKeychainExpiry(rule: ExpiryRule) {
  const keychainAccessedTimestamp = useAppSelector(selectUserKeychainAccessedTimestamp);
  const hasExpired = useMemo(
    () => isExpired(rule, keychainAccessedTimestamp),
    [rule, keychainAccessedTimestamp],
  );
  return { hasExpired, keychainAccessedTimestamp };
}

/** Judged at each call. */
export function useLazyKeychainExpiry(rule: ExpiryRule) {
  const getTimestamp = useLazySelector(selectUserKeychainAccessedTimestamp);
  return useCallback(() => {
    const keychainAccessedTimestamp = getTimestamp();
    return { hasExpired: isExpired(rule, keychainAccessedTimestamp), keychainAccessedTimestamp };
  }, [rule, getTimestamp]);
}
