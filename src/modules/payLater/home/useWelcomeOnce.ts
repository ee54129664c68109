import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useGetMilestoneByNameQuery } from '@/core/milestones/milestonesApi';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useLoansAtTill } from '@/domain/posLoan/inApp/loansAtTill';

/** Greets customers who are here for the first time, after their first purchase. With a barcode they have yet to make it. */
export function useWelcomeOnce() {
  const { navigate } = useNavigation();
  const isFocused = useIsFocused();
  const userId = useAppSelector(selectUserId);
  const { currentData } = useGetMilestoneByNameQuery(
    { name: 'LOANS_FTUX', userId },
    { skip: !userId },
  );
  const milestone = currentData?.milestone;
  const milestoneId = milestone?.is_celebrated ? undefined : milestone?.milestone_id;
  // Who comes back from the greeting isn't greeted again, whatever became of the note about it.
  const isWelcomed = useRef(false);
  const { loans, isKnown } = useLoansAtTill();
  const mayHaveBarcode = !isKnown || loans.length > 0;
  useEffect(() => {
    if (!milestoneId || !isFocused || mayHaveBarcode || isWelcomed.current) return;
    isWelcomed.current = true;
    navigate('PayLater', { screen: 'PayLaterWelcomeFTUX', params: { milestoneId } });
  }, [milestoneId, isFocused, mayHaveBarcode, navigate]);
}
