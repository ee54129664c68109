import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

type Entry = { status: string; error?: unknown };
type Cache = { queries?: Record<string, Entry | undefined> };
type RequestMeta = { arg?: { queryCacheKey?: string; isQuiet?: boolean } };

/** For a read that nobody waits for, beside the library's own options. */
export const QUIETLY = { isQuiet: true };

/** A list in which the customer has read on: all its pages would be read again. */
export const hasMorePages = (list: unknown) =>
  ((list as { pageParams?: unknown[] } | undefined)?.pageParams?.length ?? 0) > 1;

/**
 * A request cache in which quiet reads bring what is new, and nothing else: no screen takes what it shows for
 * loading meanwhile, nor for missing when they fail.
 */
export const withQuietReads =
  (reducer: Reducer): Reducer =>
  (state: Cache | undefined, action: UnknownAction) => {
    const next: Cache = reducer(state, action);
    const { queryCacheKey = '', isQuiet } = (action.meta as RequestMeta | undefined)?.arg ?? {};
    const before = state?.queries?.[queryCacheKey];
    const entry = next.queries?.[queryCacheKey];
    if (!isQuiet || before?.status !== 'fulfilled' || !entry || entry === before) return next;
    const shown = { ...entry, status: 'fulfilled', error: undefined };
    return { ...next, queries: { ...next.queries, [queryCacheKey]: shown } };
  };
