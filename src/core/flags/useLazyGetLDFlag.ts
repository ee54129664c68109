import { useCallback, useContext } from 'react';
import { FlagClientContext } from './FlagClientContext';

/** A getter for the flag's value at the moment of the call; a change renders nothing again. */
export function useLazyGetLDFlag<T>(key: string, defaultValue: T): () => T {
  const client = useContext(FlagClientContext);
  return useCallback(() => client.variation(key, defaultValue), [client, key, defaultValue]);
}
