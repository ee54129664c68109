import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { delay } from '@/core/time/delay';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';

const EVERY_MS = 2000;

/**
 * Asks on for something whose page the customer has left. Gives what was read at its end; nothing
 * when there was none in time, or another customer has signed in.
 */
export async function lookOn<Data>(
  { getState }: Pick<AppStore, 'getState'>,
  look: () => Promise<{ data?: Data }>,
  { hasEnded, minutes }: { hasEnded: (data: Data) => boolean; minutes: number },
): Promise<Data | undefined> {
  const userId = selectUserId(getState());
  for (let looks = 0; looks < (minutes * ONE_MIN_IN_MS) / EVERY_MS; looks += 1) {
    await delay(EVERY_MS);
    if (selectUserId(getState()) !== userId) return undefined;
    const { data } = await look();
    if (data !== undefined && hasEnded(data)) return data;
  }
  return undefined;
}
