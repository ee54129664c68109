import { useNavigation } from '@react-navigation/native';
import { TaskCarousel } from '@/components/taskCarousel/TaskCarousel';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectAllAutoPayDisabledNotPastMaturityPosLoanPockets,
  selectAllPosLoanPockets,
} from '@/domain/loans/loanPocketSelectors';
import { useLoans } from './useLoans';
import './strings';

/** Offers to let the loans pay themselves. */
export const LoansTaskCarousel = () => (
  <TaskCarousel
    tasks={useLoanAutopayTasks()}
    product="Loans"
    includePagination={false}
    testID="borrow-widget-carousel"
  />
);

/** One for each loan that could pay itself; not while a payment is waiting to be made by hand. */
function useLoanAutopayTasks() {
  const { userId } = useLoans();
  const hasOneLoan = useAppSelector(selectAllPosLoanPockets(userId)).length === 1;
  const loans = useAppSelector(selectAllAutoPayDisabledNotPastMaturityPosLoanPockets(userId));
  const { navigate } = useNavigation();
  return loans
    .filter(({ loan_payment_summary }) => !loan_payment_summary?.due_now)
    .map(({ pocket_id: pocketId, name }) => ({
      key: pocketId,
      header: templateTs1('autopayTaskCarouselHeader'),
      subheader: hasOneLoan
        ? templateTs1('autopayTaskCarouselSubheader')
        : templateTs1('posLoanSetAutoPayLoanSubHeader', { name }),
      onPress: () =>
        navigate('LoanDetail', { screen: 'LoanAutopaySettings', params: { pocketId } }),
      testID: `task-carousel-cell-${pocketId}`,
      analytics: ['LoanAutoPayCarouselTask', { pocketId }] as const,
    }));
}
