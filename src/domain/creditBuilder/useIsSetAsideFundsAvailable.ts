/*
 * Decides whether to offer setting funds aside, from the pocket's eligibility, the balance of a
 * transfer account and the room left for another savings goal.
 */
import {
  selectMaxNumberOfUserGeneratedPockets,
  useGetConstantsQuery,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { useAppSelector } from '@/core/store/hooks';
import { selectSavingsGoals } from '@/domain/banking/pockets/savingsSelectors';
import { selectCBTransferPocketWithHighestBalance } from '@/domain/transfers/accounts/paymentAccounts';
import { selectDefaultCreditBuilderPocket } from './creditBuilderSelectors';

type Args = { userId: string; pocketIds: string };

/** Whether the customer can put money aside for credit builder now, which takes a savings goal. */
export function useIsSetAsideFundsAvailable({ userId, pocketIds }: Args): boolean {
  // Its result is unused here; the call requests the constants from which the limit on goals is
  // selected below.
  useGetConstantsQuery();
  const funds = useAppSelector(selectDefaultCreditBuilderPocket(pocketIds))?.set_aside_funds;
  const available = useAppSelector(
    selectCBTransferPocketWithHighestBalance(userId),
  )?.availableBalance;
  const goals = useAppSelector(selectSavingsGoals(userId)).length;
  const mostGoals = useAppSelector(selectMaxNumberOfUserGeneratedPockets);
  // An amount of 0 counts as nothing to set aside.
  if (!funds?.is_eligible || !funds.amount) return false;
  if (available === undefined || mostGoals === undefined) return false;
  // A balance of exactly the amount is enough, but a full set of goals isn't: with 50 dollars for
  // 50 and 4 goals of 5 it holds, with 5 of 5 it doesn't.
  return available >= funds.amount && goals < mostGoals;
}
