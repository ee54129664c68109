import { useNavigation } from '@react-navigation/native';
import { useWelcomeOnce } from '@/core/milestones/useWelcomeOnce';
import { useLoansAtTill } from '@/domain/posLoan/inApp/loansAtTill';

/** Greets customers who are here for the first time, after their first purchase. With a barcode they have yet to make it. */
export function useWelcomeToPayLater() {
  const { navigate } = useNavigation();
  const { loans, isKnown } = useLoansAtTill();
  useWelcomeOnce('LOANS_FTUX', isKnown && loans.length === 0, (milestoneId) =>
    navigate('PayLater', { screen: 'PayLaterWelcomeFTUX', params: { milestoneId } }),
  );
}
