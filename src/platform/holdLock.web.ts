import { isIframe } from './os';
import { withLock } from './withLock.web';

/** Does the work while no other tab does any under this name. A partner's frame shares nothing with them. */
export const holdLock = <Result>(name: string, work: () => Promise<Result>): Promise<Result> =>
  isIframe() ? work() : withLock(name, {}, work, work);
