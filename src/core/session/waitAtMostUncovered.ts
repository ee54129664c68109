import { selectIsPageCovered } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { waitAtMost } from '@/core/time/delay';
import { untilUncovered } from './heldSession';

/** As `waitAtMost`, for what needs the session: nothing is late that waits until the page is uncovered. */
export async function waitAtMostUncovered<Result>(
  ms: number,
  work: Promise<Result>,
): Promise<Result | undefined> {
  const result = await waitAtMost(ms, work);
  if (result !== undefined || !selectIsPageCovered(vantuStore.store.getState())) return result;
  await untilUncovered();
  return waitAtMost(ms, work);
}
