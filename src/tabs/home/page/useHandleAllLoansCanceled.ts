/*
 * Opens the loan explanation from home at most once per mount. The query only fills the store for
 * signed-in customers without enrollments, its own result being dropped, and a selector then reads
 * the verdict from the store. A focus effect acts on it, so a verdict that arrives while another
 * screen is in front waits until home is back.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { selectNothingOnlyPrefetch } from '@/core/api/selectFromResult';
import { selectHasEnrollments } from '@/core/enrollments/enrollmentSelectors';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useIsUserSignedIn } from '@/core/signIn/useIsUserSignedIn';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetLoanPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectIsAllLoansCanceled } from '@/domain/loans/loanPocketSelectors';

/** Tells customers whose only products were loans, all of them canceled, what became of these. */
export function useHandleAllLoansCanceled() {
  const userId = useAppSelector(selectUserId);
  const hasProducts = useAppSelector(selectHasEnrollments);
  const isSignedIn = useIsUserSignedIn();
  useGetLoanPocketsQuery(
    { userId, unfiltered: true },
    { skip: !isSignedIn || hasProducts, selectFromResult: selectNothingOnlyPrefetch },
  );
  const isDue = useAppSelector(selectIsAllLoansCanceled(userId)) && !hasProducts;
  const explain = useLatestRef(useOpenRoute('LoanDetail', { screen: 'LoanAllCanceled' }));
  // A ref lasts as long as the mount and sets off no render; after a remount the explanation can
  // open again.
  const isTold = useRef(false);
  useFocusEffect(
    useCallback(() => {
      // Whoever comes back from it would otherwise never leave it.
      if (!isDue || isTold.current) return;
      isTold.current = true;
      explain.current();
    }, [isDue, explain]),
  );
}
