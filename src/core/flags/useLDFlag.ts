import { useContext, useSyncExternalStore } from 'react';
import { FlagClientContext } from './FlagClientContext';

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
