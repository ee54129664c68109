import { useCallback, useEffect, useState } from 'react';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';

const AUTH_INTENT = 'AUTH_INTENT';

/** What the customer was about to do when signing in led them out of the app. */
const persistedAuthIntent = {
  persistAuthIntent: (intent: string) => setItemInAsyncStorage(AUTH_INTENT, intent),
  cleanPersistedAuthIntent: () => deleteItemFromAsyncStorage(AUTH_INTENT),
  getPersistedAuthIntent: () => getItemFromAsyncStorage(AUTH_INTENT).catch(() => null),
};

export const usePersistedAuthIntent = () => persistedAuthIntent;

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
