import type { RootState } from './rootReducer';

/** The input of memoised selectors that need the whole state. */
export const selectSelf = (state: RootState) => state;

/** Returned in place of a fresh empty list, which would count as a change. */
export const EMPTY_ARRAY: never[] = [];

type Argument = string | number | boolean | undefined | object;

/**
 * Gives callers with equal arguments the same selector, so that what it worked out last is worked
 * out once for all of them, and again only when its inputs change.
 */
export function sharedSelector<Arguments extends Argument[], Selector>(
  make: (...args: Arguments) => Selector,
): (...args: Arguments) => Selector {
  const made = new Map<string, Selector>();
  return (...args) => {
    const key = JSON.stringify(args);
    const selector = made.get(key) ?? make(...args);
    made.set(key, selector);
    return selector;
  };
}

export const isNil = (value: unknown): value is null | undefined =>
  value === null || value === undefined;
