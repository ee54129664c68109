/**
 * Does the work unless it is being done under this name already, here or in another tab; then it gives
 * nothing.
 */
export async function doAlone<Result>(
  name: string,
  work: () => Promise<Result>,
): Promise<{ result: Result } | undefined> {
  // Pages without encryption, as in development, have no locks.
  if (!('locks' in navigator)) return { result: await work() };
  return navigator.locks.request(name, { ifAvailable: true }, async (lock) =>
    lock ? { result: await work() } : undefined,
  );
}
