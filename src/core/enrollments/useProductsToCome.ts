import { useEffect, useEffectEvent, useState } from 'react';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { asyncStorageApi } from '@/core/storage/asyncStorageApi';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { delay } from '@/core/time/delay';
import { ONE_MIN_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { doAlone } from '@/platform/doAlone';
import type { EnrollmentEntry, EnrollmentKey } from './Enrollments';
import { enrollmentQueries } from './enrollmentQueries';
import { PAY_LATER } from './enrollmentRules';
import { selectEnrollments } from './enrollmentSelectors';
import { type ProductsToCome, productsToComeKey } from './productsToCome';

/** A token lives no longer, and the next one tells of the product by itself. */
const KEPT_FOR_MS = 60 * ONE_MIN_IN_MS;
/** Most products are there within seconds; others are looked at by hand, or never come. */
const SLOWDOWN = 1.5;

/** What the customer has opened, and the session's token doesn't tell yet. */
export function useProductsToCome() {
  const userId = useAppSelector(selectUserId);
  const enrollments = useAppSelector(selectEnrollments);
  const { data = {} } = useGetAndParseFromAsyncStorage<ProductsToCome>(productsToComeKey(userId));
  return Object.entries(data)
    .map(([product, noted]) => ({ ...noted, product: product as EnrollmentKey }))
    .filter(({ since }) => isStillKept(since))
    .filter(({ product, heldBefore }) => !isHeld(enrollments?.[product], heldBefore));
}

const isStillKept = (since: number) => Date.now() - since < KEPT_FOR_MS;

const isHeld = (entry: EnrollmentEntry | undefined, heldBefore: string[] = []) =>
  entry !== undefined &&
  [entry].flat().some(({ id, display_status }) => {
    return display_status === 'ON' && !heldBefore.includes(id);
  });

/** A loan may come under either. */
const keysOf = (product: EnrollmentKey) => (PAY_LATER.includes(product) ? PAY_LATER : [product]);

/**
 * Looks for what was opened until it is there, also after a restart or a while away, and then asks for a new token:
 * home shows only what that names. Not before, as each new token takes back what a passcode has just allowed.
 */
export function useAwaitProducts() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(selectSignInStatus) === 'signedIn';
  const userId = useAppSelector(selectUserId);
  const enrollments = useAppSelector(selectEnrollments);
  const productsToCome = useProductsToCome();
  const awaited = productsToCome.map(({ product, since }) => `${product} ${since}`).join();
  const [isAway, setIsAway] = useState(false);
  useAppStateChange({
    onBackground: () => setIsAway(true),
    onForeground: () => {
      setIsAway(false);
      // Another tab may have opened something, and be closed by now.
      const { getFromAsyncStorage } = asyncStorageApi.endpoints;
      const key = productsToComeKey(userId);
      void dispatch(getFromAsyncStorage.initiate(key, { forceRefetch: true, subscribe: false }));
    },
  });
  const { getUserEnrollments, getUserEnrollmentsViaSession } = enrollmentQueries.endpoints;
  const anew = { forceRefetch: true, subscribe: false };
  const look = useEffectEvent(async () => {
    const { data } = await dispatch(getUserEnrollments.initiate({ userId }, anew));
    const isThere = productsToCome.some(({ product, heldBefore }) =>
      keysOf(product).some(
        (key) =>
          isHeld(data?.enrollments[key], heldBefore) && !isHeld(enrollments?.[key], heldBefore),
      ),
    );
    if (isThere) await dispatch(getUserEnrollmentsViaSession.initiate(undefined, anew));
  });
  const isWorthLooking = useEffectEvent(() =>
    productsToCome.some(({ since }) => isStillKept(since)),
  );
  useEffect(() => {
    if (!isSignedIn || isAway || !awaited) return undefined;
    let isOver = false;
    const lookUntilThere = async () => {
      for (let pause = ONE_SEC_IN_MS; !isOver && isWorthLooking(); pause *= SLOWDOWN) {
        // One tab at a time: the others hear of the new token.
        await doAlone('renewForProducts', look);
        await delay(Math.min(pause, ONE_MIN_IN_MS));
      }
    };
    void lookUntilThere();
    return () => {
      isOver = true;
    };
  }, [isSignedIn, isAway, awaited]);
}
