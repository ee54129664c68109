/*
 * Combines the stored origin, the account's age and the direct-deposit state into a verdict with a
 * loading flag. The verdict is computed even while loading, so callers must look at isLoading
 * first.
 */
import { differenceInDays } from 'date-fns/differenceInDays';
import { selectBankingUserHasCompletedDirectDepositSetup } from '@/core/bankingUser/bankingUserSelectors';
import { useBankingUserOpenDate } from '@/core/bankingUser/useBankingUser';
import { currentDate } from '@/core/dates/dateArithmetic';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useBankingL1Queries } from '@/domain/l1Queries/useBankingL1Queries';
import { hasSettled } from '../hasSettled';
import { useGetDidTamloToDDACrossSell } from './useGetDidTamloToDDACrossSell';

const SETTLED_IN_AFTER_DAYS = 3;

/** For customers who came from the wallet, know the account by now, and don't get their pay on it. */
export function useIsCashPlusOfferDue() {
  // Customers without active banking count as known at once, since hasSettled doesn't wait for a
  // product that isn't held.
  const isKnown = hasSettled(useBankingL1Queries(), useAppSelector(selectIsBankingActiveUser));
  const origin = useGetDidTamloToDDACrossSell();
  const openDate = useBankingUserOpenDate();
  const hasDirectDeposit = useAppSelector(selectBankingUserHasCompletedDirectDepositSetup);
  // A missing origin or opening date means not due. Only full days count: an account opened two
  // days and 23 hours ago gives 2 and has to wait.
  return {
    isLoading: !isKnown || origin.isLoading,
    isDue:
      origin.didTamloToDDACrossSell === true &&
      !hasDirectDeposit &&
      openDate !== undefined &&
      differenceInDays(currentDate(), openDate) >= SETTLED_IN_AFTER_DAYS,
  };
}
