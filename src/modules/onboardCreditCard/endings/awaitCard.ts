import { enrollmentQueries } from '@/core/enrollments/enrollmentQueries';
import type { AppDispatch } from '@/core/store/createStore';
import { delay } from '@/core/time/delay';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';

/** Nobody is kept on a page for longer: the card is granted all the same. */
export const LONGEST_WAIT_MS = 10 * ONE_SEC_IN_MS;

const MOST_READS = 60;

/**
 * Looks for the customer's new card, and says whether it came. That goes on when the page is left, so that
 * home shows the card as soon as it's there.
 */
export async function awaitCard(dispatch: AppDispatch): Promise<boolean> {
  const { getUserEnrollmentsViaSession } = enrollmentQueries.endpoints;
  const anew = { forceRefetch: true, subscribe: false };
  for (let read = 0; read < MOST_READS; read += 1) {
    const { data, isError } = await dispatch(
      getUserEnrollmentsViaSession.initiate(undefined, anew),
    );
    if (data?.vantu_credit_card) return true;
    // Whoever has signed out has no card to wait for.
    if (isError) return false;
    await delay(2 * ONE_SEC_IN_MS);
  }
  return false;
}
