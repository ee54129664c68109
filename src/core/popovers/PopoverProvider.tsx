import type { PropsWithChildren } from 'react';
import { useMakeLazyGetLDFlags } from '@/core/flags/useMakeLazyGetLDFlags';
import { PopoverExperienceProvider } from './PopoverExperienceProvider';
import { config } from './popovers';

export function PopoverProvider({ children }: PropsWithChildren) {
  const getFeatureFlags = useMakeLazyGetLDFlags();
  return (
    <PopoverExperienceProvider config={config} getFeatureFlags={getFeatureFlags}>
      {children}
    </PopoverExperienceProvider>
  );
}
