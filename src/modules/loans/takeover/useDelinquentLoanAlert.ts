import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { DelinquentLoanAlert } from '@/domain/loans/delinquentLoanAlert';
import { selectMostOverdueLoan } from '@/domain/loans/loanPocketSelectors';
import { receivableOf } from '@/domain/loans/loanRules';
import { delinquentLoanAlertKey, getDelinquentLoanAlert } from './alertLevels';

type LateLoan = { pocketId: string; alert: DelinquentLoanAlert; seenKey: string };

/** What there is to tell of the customer's most overdue loan, if anything. */
export function useDelinquentLoanAlert(): LateLoan | undefined {
  const userId = useAppSelector(selectUserId);
  const loan = useAppSelector(selectMostOverdueLoan(userId));
  const alert = getDelinquentLoanAlert(receivableOf(loan)?.oldest_overdue_payment_offset_days ?? 0);
  if (!loan || !alert) return undefined;
  const pocketId = loan.pocket_id;
  return { pocketId, alert, seenKey: delinquentLoanAlertKey(userId, alert, pocketId) };
}
