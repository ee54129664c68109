import { createUuid } from '@/platform/createUuid';

/** Gives the same transfer the same key each time it is tried, and another transfer another one. */
export function idempotencyKeys() {
  const keys = new Map<string, string>();
  const given = new Set<string>();
  return {
    /** The first transfer takes the key that the screen was opened with. */
    keyOf(transfer: string, screenKey: string): string {
      const known = keys.get(transfer);
      if (known !== undefined) return known;
      const key = given.has(screenKey) ? createUuid() : screenKey;
      given.add(key);
      keys.set(transfer, key);
      return key;
    },
    /** Once it is made, the same amount between the same accounts is a new transfer. */
    forget: (transfer: string) => keys.delete(transfer),
  };
}
