import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppSelector } from '@/core/store/hooks';
import { selectSessionUserId } from '@/core/store/slices/sessionSlice';
import { useGetUserEnrollmentsQuery } from './enrollmentQueries';

/** Keeps at hand what the customer has, where the session's token doesn't name it. */
export function useKeepEnrollments() {
  const isSignedIn = useAppSelector(selectSignInStatus) === 'signedIn';
  const userId = useAppSelector(selectSessionUserId);
  const isInToken = useAppSelector((state) => state.session.session?.enrollments !== undefined);
  useGetUserEnrollmentsQuery(
    { userId: userId ?? '' },
    { skip: !isSignedIn || !userId || isInToken },
  );
}
