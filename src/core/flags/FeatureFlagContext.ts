import { createContext } from 'react';

type FeatureFlagState = {
  /** True once the first answer of the flag service, or its failure, is in; it stays true. */
  ldFlagsInitialized: boolean;
};

export const FeatureFlagContext = createContext<FeatureFlagState>({ ldFlagsInitialized: false });
