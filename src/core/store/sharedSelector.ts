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
