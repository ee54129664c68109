import { useCallback, useEffect, useState } from 'react';
import { useAppStateChange } from '@/core/appState/useAppStateChange';
import { usePersistedAuthIntent } from './usePersistedAuthIntent';

/** The kept intent for links to go by; none while the app is in the background. */
export function useAuthIntentForDeepLinking(): string | null | undefined {
  const { getPersistedAuthIntent } = usePersistedAuthIntent();
  const [intent, setIntent] = useState<string | null>();
  const load = useCallback(
    () => void getPersistedAuthIntent().then(setIntent),
    [getPersistedAuthIntent],
  );

  useEffect(load, [load]);
  useAppStateChange({ onForeground: load, onBackground: () => setIntent(undefined) });
  return intent;
}
