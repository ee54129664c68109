import { useEffect, useState } from 'react';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { asyncStorageApi } from '@/core/storage/asyncStorageApi';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { delay } from '@/core/time/delay';
import { ONE_MIN_IN_MS, TWO_SEC_IN_MS } from '@/core/time/timeConstants';
import { doAlone } from '@/platform/doAlone';
import type { EnrollmentEntry, EnrollmentKey } from './Enrollments';
import { enrollmentQueries } from './enrollmentQueries';
import { selectEnrollments } from './enrollmentSelectors';
import { type ProductsToCome, productsToComeKey } from './productsToCome';

/** A token lives no longer, and the next one tells of the product by itself. */
const KEPT_FOR_MS = 60 * ONE_MIN_IN_MS;
/** What takes longer may never come, such as a loan that the lender refuses in the end. */
const LONGEST_WAIT_MS = 2 * ONE_MIN_IN_MS;

/** What the customer has opened, and the session's token doesn't tell yet. */
export function useProductsToCome() {
  const userId = useAppSelector(selectUserId);
  const enrollments = useAppSelector(selectEnrollments);
  const { data = {} } = useGetAndParseFromAsyncStorage<ProductsToCome>(productsToComeKey(userId));
  return Object.entries(data)
    .map(([product, noted]) => ({ ...noted, product: product as EnrollmentKey }))
    .filter(({ since }) => Date.now() - since < KEPT_FOR_MS)
    .filter(({ product, id }) => !isHeld(enrollments?.[product], id));
}

const isHeld = (entry: EnrollmentEntry | undefined, id?: string) =>
  entry !== undefined &&
  [entry].flat().some((one) => one.display_status === 'ON' && (!id || one.id === id));

/**
 * Asks for new tokens until they tell of all that was opened, also after a restart or a while away: home shows
 * only what the token names.
 */
export function useAwaitProducts() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(selectSignInStatus) === 'signedIn';
  const awaited = useProductsToCome()
    .map(({ product, since }) => `${product} ${since}`)
    .join();
  const key = productsToComeKey(useAppSelector(selectUserId));
  const [isAway, setIsAway] = useState(false);
  useAppStateChange({
    onBackground: () => setIsAway(true),
    onForeground: () => {
      setIsAway(false);
      // Another tab may have opened something, and be closed by now.
      const { getFromAsyncStorage } = asyncStorageApi.endpoints;
      void dispatch(getFromAsyncStorage.initiate(key, { forceRefetch: true, subscribe: false }));
    },
  });
  useEffect(() => {
    if (!isSignedIn || isAway || !awaited) return undefined;
    const end = Date.now() + LONGEST_WAIT_MS;
    let isOver = false;
    const { getUserEnrollmentsViaSession } = enrollmentQueries.endpoints;
    const renew = () =>
      dispatch(
        getUserEnrollmentsViaSession.initiate(undefined, { forceRefetch: true, subscribe: false }),
      );
    const renewUntilThere = async () => {
      while (!isOver && Date.now() < end) {
        // One tab at a time: a refresh token may work only once, and the others hear of the new one.
        await doAlone('renewForProducts', renew);
        await delay(TWO_SEC_IN_MS);
      }
    };
    void renewUntilThere();
    return () => {
      isOver = true;
    };
  }, [dispatch, isSignedIn, isAway, awaited]);
}
