import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectMostOverdueLoan } from '@/domain/loans/loanPocketSelectors';
import {
  DELINQUENT_LOAN_ALERT,
  type DelinquentLoanAlert,
  receivableOf,
} from '@/domain/loans/loanRules';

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

/**
 * Remembers what there is to tell now as told. Who has paid a loan has read of that one alone, and another may be the most
 * overdue by now.
 */
export function useDelinquentLoanAlertSeen(paidPocketId?: string) {
  const late = useDelinquentLoanAlert();
  return async () => {
    if (!late || (paidPocketId && paidPocketId !== late.pocketId)) return;
    await setItemInAsyncStorage(late.seenKey, BOOLEAN_ASYNC_STORAGE_TRUE);
  };
}

/** From how many days on. */
export const DAYS_LATE: Record<DelinquentLoanAlert, number> = {
  [DELINQUENT_LOAN_ALERT.FourDays]: 4,
  [DELINQUENT_LOAN_ALERT.SevenDays]: 7,
  [DELINQUENT_LOAN_ALERT.FourteenDays]: 14,
  [DELINQUENT_LOAN_ALERT.TwentyEightDays]: 28,
};

/** The highest level that a payment has reached; nothing while it is hardly late. */
export const getDelinquentLoanAlert = (daysLate: number): DelinquentLoanAlert | undefined =>
  Object.values(DELINQUENT_LOAN_ALERT).findLast((alert) => daysLate >= DAYS_LATE[alert]);

/** Where the device remembers that the customer was told. */
export const delinquentLoanAlertKey = (
  userId: string,
  alert: DelinquentLoanAlert,
  pocketId: string,
) => `${userId}:SEEN_${DAYS_LATE[alert]}_DAYS_DELINQUENT_LOAN_ALERT:${pocketId}`;
