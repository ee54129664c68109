import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

type Entry = { status: string; error?: unknown };
type Cache = { queries?: Record<string, Entry | undefined> };
type RequestMeta = {
  arg?: { queryCacheKey?: string; isQuiet?: boolean; forceRefetch?: boolean | number };
  /** The library has sent nothing. */
  condition?: boolean;
};

/** For a read that nobody waits for, beside the library's own options. */
export const QUIETLY = { isQuiet: true };

/** A list in which the customer has read on: all its pages would be read again. */
export const hasMorePages = (list: unknown) =>
  ((list as { pageParams?: unknown[] } | undefined)?.pageParams?.length ?? 0) > 1;

/**
 * A request cache in which quiet reads bring what is new, and nothing else: no screen takes what it shows for
 * loading meanwhile, nor for missing when they fail. Whoever asks for the same meanwhile gets their reply, and has to hear
 * where there was none: such a read is quiet no more.
 */
export const withQuietReads =
  (reducer: Reducer): Reducer =>
  (state: Cache | undefined, action: UnknownAction) => {
    const next: Cache = reducer(state, action);
    const { arg, condition } = (action.meta as RequestMeta | undefined) ?? {};
    const { queryCacheKey = '', isQuiet, forceRefetch } = arg ?? {};
    const before = state?.queries?.[queryCacheKey];
    const entry = next.queries?.[queryCacheKey];
    if (before?.status !== 'fulfilled' || !entry) return next;
    const show = (changes: Entry) => ({
      ...next,
      queries: { ...next.queries, [queryCacheKey]: { ...entry, ...changes } },
    });
    // What has to be read in any case is only left out where it's being read.
    if (!isQuiet && condition && forceRefetch === true) return show({ status: 'pending' });
    return isQuiet && entry !== before ? show({ status: 'fulfilled', error: undefined }) : next;
  };
