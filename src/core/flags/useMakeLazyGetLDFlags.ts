import { useCallback, useContext } from 'react';
import { FlagClientContext } from './FlagClientContext';

/** A function that turns [key, default] pairs into [key, value] pairs as they are at the call. */
export function useMakeLazyGetLDFlags() {
  const client = useContext(FlagClientContext);
  return useCallback(
    <T>(flags: [key: string, defaultValue: T][]): [key: string, value: T][] =>
      flags.map(([key, defaultValue]) => [key, client.variation(key, defaultValue)]),
    [client],
  );
}
