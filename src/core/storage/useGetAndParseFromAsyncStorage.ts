import { useMemo } from 'react';
import { useGetFromAsyncStorageQuery } from './useGetFromAsyncStorageQuery';

/** The value stored as JSON under a key; a text that isn't JSON counts as nothing stored. */
export function useGetAndParseFromAsyncStorage<T>(key: string, options?: { skip?: boolean }) {
  const query = useGetFromAsyncStorageQuery(key, options);
  // Callers' effects depend on the value, so it must stay the same as long as the text does.
  const data = useMemo(() => parse<T>(query.data), [query.data]);
  return { ...query, data };
}

function parse<T>(text: string | undefined): T | undefined {
  if (text === undefined) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
