/*
 * Gives the biometrics state, and throws when no provider is above, so callers needn't handle
 * undefined.
 */
import { useContext } from 'react';
import { BiometricsManagerContext } from './BiometricsManagerContext';

export function useBiometricsManager() {
  const manager = useContext(BiometricsManagerContext);
  if (!manager) {
    throw new Error(
      'BiometricsManagerContext cannot be accessed outside of BiometricsManagerProvider scope',
    );
  }
  return manager;
}
