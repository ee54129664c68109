import { isIframe } from './os';

/** Does the work while no other tab does any under this name. A partner's frame shares nothing with them. */
export const holdLock = <Result>(name: string, work: () => Promise<Result>): Promise<Result> =>
  'locks' in navigator && !isIframe() ? navigator.locks.request(name, work) : work();
