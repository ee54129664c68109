/*
 * Binds the platform's unlock rule to the two keychain expiry hooks. One judges while rendering
 * and keeps its verdict until the next access; the other returns, in a tuple of one, a function
 * that judges at each call.
 */
import { isUnlockExpired } from '@/platform/keychain/isUnlockExpired';
import { useKeychainExpiry, useLazyKeychainExpiry } from './keychainExpiry';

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
