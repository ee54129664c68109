import { useKeychainExpiry, useLazyKeychainExpiry } from '@/core/keychain/keychainExpiry';
import { FIFTEEN_MIN_IN_MS } from '@/core/time/timeConstants';

const isOver = (now: number, accessedAt: number) => now - accessedAt > FIFTEEN_MIN_IN_MS;

export function useIsPasscodeSignInExpired() {
  const { hasExpired, keychainAccessedTimestamp } = useKeychainExpiry(isOver);
  return { isPasscodeSignInExpired: hasExpired, keychainAccessedTimestamp };
}

export function useLazyIsPasscodeSignInExpired() {
  const getExpiry = useLazyKeychainExpiry(isOver);
  const getIsPasscodeSignInExpired = () => {
    const { hasExpired, keychainAccessedTimestamp } = getExpiry();
    return { isPasscodeSignInExpired: hasExpired, keychainAccessedTimestamp };
  };
  return [getIsPasscodeSignInExpired] as const;
}
