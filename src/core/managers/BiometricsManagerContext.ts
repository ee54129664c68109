import { createContext } from 'react';

export type BiometricsManager = {
  /** True while the app waits for a finger or face. */
  isLoading: boolean;
  /** Whether a finger or face opens the app. */
  biometricsEnabled: boolean;
  isBiometricsPromptLoading: boolean;
};

export const BiometricsManagerContext = createContext<BiometricsManager | undefined>(undefined);
