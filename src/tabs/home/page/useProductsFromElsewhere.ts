import { useEffect } from 'react';
import { ENROLLMENT_KEYS } from '@/core/enrollments/Enrollments';
import {
  enrollmentQueries,
  useGetUserEnrollmentsQuery,
} from '@/core/enrollments/enrollmentQueries';
import { isEnrollmentsListOn } from '@/core/enrollments/enrollmentRules';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectSessionUserId } from '@/core/store/slices/sessionSlice';
import { useRefreshWithHome } from '@/domain/home/refreshHome';
import { doAlone } from '@/platform/doAlone';

/** Home may come and go meanwhile, as when the app is locked. */
let lastAskedFor = '';

/**
 * Home shows the products that the session's token names. Those that another device has opened come with a new one, which
 * is asked for once: some products may never get into it, and each takes back what a passcode has just allowed.
 */
export function useProductsFromElsewhere() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectSessionUserId) ?? '';
  const named = useAppSelector((state) => state.session.session?.enrollments);
  const { currentData, isUninitialized, refetch } = useGetUserEnrollmentsQuery(
    { userId },
    { skip: !userId || !named },
  );
  useRefreshWithHome(() => isUninitialized || refetch());

  const unnamed = Object.values(ENROLLMENT_KEYS)
    .filter((key) => isEnrollmentsListOn([key], currentData?.enrollments))
    .filter((key) => !isEnrollmentsListOn([key], named))
    .join();
  useEffect(() => {
    const wanted = `${userId} ${unnamed}`;
    if (!unnamed || wanted === lastAskedFor) return;
    // What was opened here is awaited under the same name.
    void doAlone('renewForProducts', async () => {
      lastAskedFor = wanted;
      const { getUserEnrollmentsViaSession } = enrollmentQueries.endpoints;
      const anew = { forceRefetch: true, subscribe: false };
      await dispatch(getUserEnrollmentsViaSession.initiate(undefined, anew));
    });
  }, [userId, unnamed, dispatch]);
}
