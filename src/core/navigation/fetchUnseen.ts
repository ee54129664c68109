import { fetchAhead } from 'vantu-ui/utils/fetchAhead';
import { waitAtMost } from '@/core/time/delay';
import { retryAsync } from '@/core/time/retryAsync';
import { FIVE_SEC_IN_MS, THIRTY_SEC_IN_MS } from '@/core/time/timeConstants';
import { firstScreenIsUsable } from './firstScreen';

/** Fetches the code of what works unseen, behind all that the customer waits for, and asks for it until it's there. */
export async function fetchUnseen<Code>(load: () => Promise<Code>): Promise<Code> {
  await waitAtMost(THIRTY_SEC_IN_MS, firstScreenIsUsable);
  return retryAsync({
    fn: () => fetchAhead(load),
    maxRetryCount: Number.POSITIVE_INFINITY,
    delayInMs: FIVE_SEC_IN_MS,
  });
}
