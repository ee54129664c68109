import { standInUrl } from '@/core/settings/environment';
import { noteStandInTime } from './backEndTime';
import { ONE_SEC_IN_MS } from './timeConstants';

/** Hears every few seconds what time it is at the stand-in, where whoever tries the app can let time pass. */
export function followStandInClock() {
  const address = standInUrl('/sandbox/clock');
  if (!address) return;
  const ask = () =>
    fetch(address)
      .then((reply) => reply.json())
      .then(({ now }) => noteStandInTime(now))
      .catch(() => {});
  void ask();
  const asking = setInterval(ask, 10 * ONE_SEC_IN_MS);
  return () => clearInterval(asking);
}
