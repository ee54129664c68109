/*
 * Hands out the deep-linking context and throws outside its provider, so callers needn't check for
 * a missing value.
 */
import { useContext } from 'react';
import { DeepLinkingContext } from './DeepLinkingContext';

export function useDeepLinkingProvider() {
  const deepLinking = useContext(DeepLinkingContext);
  if (!deepLinking) {
    throw new Error('DeepLinkingContext cannot be accessed outside of DeepLinkingProvider scope');
  }
  return deepLinking;
}
