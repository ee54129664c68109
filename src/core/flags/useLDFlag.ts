import { useCallback, useContext, useSyncExternalStore } from 'react';
import { FlagClientContext } from './flagClient';

type Options = { skip?: boolean };

/**
 * The flag's value, kept up to date. Asking for a flag counts the customer into its experiment, so a
 * skipped flag is never asked for: a placeholder is, and the default is returned.
 */
export function useLDFlag<T>(key: string, defaultValue: T, { skip = false }: Options = {}): T {
  const client = useContext(FlagClientContext);
  const askedKey = skip ? placeholderFor(defaultValue) : key;
  const value = useSyncExternalStore(client.subscribe, () =>
    client.variation(askedKey, defaultValue),
  );
  return skip ? defaultValue : value;
}

const placeholderFor = (defaultValue: unknown) =>
  typeof defaultValue === 'string' ? 'generic-string-skip-flag' : 'generic-boolean-skip';

/** A getter for the flag's value at the moment of the call; a change renders nothing again. */
export function useLazyGetLDFlag<T>(key: string, defaultValue: T): () => T {
  const client = useContext(FlagClientContext);
  return useCallback(() => client.variation(key, defaultValue), [client, key, defaultValue]);
}

/** A function that turns [key, default] pairs into [key, value] pairs as they are at the call. */
export function useMakeLazyGetLDFlags() {
  const client = useContext(FlagClientContext);
  return useCallback(
    <T>(flags: [key: string, defaultValue: T][]): [key: string, value: T][] =>
      flags.map(([key, defaultValue]) => [key, client.variation(key, defaultValue)]),
    [client],
  );
}
