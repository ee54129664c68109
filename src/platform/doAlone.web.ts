import { doAloneHere } from './doAloneHere';
import { withLock } from './withLock.web';

/**
 * Does the work unless it is being done under this name already, here or in another tab; then it gives
 * nothing.
 */
export const doAlone = <Result>(
  name: string,
  work: () => Promise<Result>,
): Promise<{ result: Result } | undefined> =>
  withLock(
    name,
    { ifAvailable: true },
    async (lock) => (lock ? { result: await work() } : undefined),
    () => doAloneHere(name, work),
  );
