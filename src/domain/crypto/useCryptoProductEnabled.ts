/*
 * Tells whether an enrolled crypto user gets the product: the feature and the customer's flag must
 * both be on as well.
 */
import { selectIsCryptoUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { isCryptoFeatureEnabled } from './isCryptoFeatureEnabled';
import { useCanUserViewCrypto } from './useCanUserViewCrypto';

export function useCryptoProductEnabled(): boolean {
  const isCryptoUser = useAppSelector(selectIsCryptoUser);
  const canView = useCanUserViewCrypto();
  // The hooks are called above, not inside this chain, because React needs them in the same order
  // on each render.
  return isCryptoUser && isCryptoFeatureEnabled() && canView === true;
}
