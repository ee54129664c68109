/*
 * Picks out of all recurring transfers those that go to one pocket, estimates when they reach its
 * goal, and offers a way to set up another. The caller brings the list; the store adds the user's
 * default spend pocket and the flag that decides which transfer screen opens. Either of the reach
 * date and the set-up handler may be undefined, on its own terms.
 */
import { toDateInLocalTimezone } from '@/core/dates/readDate';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  type BankingPocket,
  OwnerRelation,
  PocketType,
  type RecurringTransfer,
} from '@/domain/banking/endpoints';
import { goalReachDateCalculator } from '@/domain/banking/goals/goalReachDate';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectFeatureShowNewGoalsExperience } from '@/domain/bankingUser/bankingFeatureSelectors';
import { useSavePocketNavigation } from '../useSavePocketNavigation';

/** Which of the customer's transfers fill the pocket; one more is set up where the pocket takes any. */
export function useAutomaticTransfers(pocket: BankingPocket, all: RecurringTransfer[]) {
  const transfers = all.filter(({ destination_id }) => destination_id === pocket.pocket_id);
  return {
    transfers,
    reachDate: findReachDate(pocket, transfers),
    setUp: useSetUp(pocket),
  };
}

/** With several transfers it is even earlier than the best of them brings about. */
function findReachDate(pocket: BankingPocket, transfers: RecurringTransfer[]): Date | undefined {
  const left = (pocket.goal_amount ?? 0) - pocket.available_balance;
  // A goal already reached has no date to come.
  if (left <= 0) return undefined;
  // A transfer for which the calculator finds no date adds an empty list and so drops out.
  const dates = transfers.flatMap(
    ({ amount, next_transfer_date, frequency }) =>
      goalReachDateCalculator(left, amount, toDateInLocalTimezone(next_transfer_date), frequency) ??
      [],
  );
  // The earliest date comes first after sorting; with no dates left, the result is undefined.
  return dates.sort((one, other) => one.getTime() - other.getTime())[0];
}

function useSetUp(pocket: BankingPocket): (() => void) | undefined {
  const { navigate } = useSavePocketNavigation();
  const userId = useAppSelector(selectUserId);
  const isNew = useAppSelector(selectFeatureShowNewGoalsExperience);
  const source = useAppSelector(selectDefaultSpendPocket(userId));
  const isOwn = pocket.context_user_relation === OwnerRelation.Owner;
  // Stands below the hooks, which must run on every render, also for pockets that get no handler.
  if (!isOwn || pocket.type !== PocketType.Saving) return undefined;

  // Common to both screens. The source is undefined where the user has no default spend pocket,
  // and the goal amount is 0 where none is set.
  const params = {
    isEditing: true,
    goalAmount: pocket.goal_amount ?? 0,
    fromAccountId: source?.pocket_id,
    toAccountId: pocket.pocket_id,
  };
  if (!isNew) {
    return () => navigate('GoalTransfer', { ...params, enableRecurring: true });
  }
  // Here the customer may pick another source, but the destination stays this pocket.
  return () =>
    navigate('SavePocketGoalTransfer', {
      ...params,
      isRecurrent: true,
      transferType: 'pocket-to-pocket',
      accountSelectOptions: { canChangeFromAccount: true, canChangeToAccount: false },
    });
}
