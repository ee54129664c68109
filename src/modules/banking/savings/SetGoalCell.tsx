/*
 * Offers a card that starts a new savings goal while the customer is below the allowed number. The
 * count of goals and the limit both come from the store, and pressing the cell runs the handler
 * from useOpenNewGoal.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { selectMaxNumberOfUserGeneratedPockets } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectUserCreatedSavingsGoalsCount } from '@/domain/banking/pockets/savingsSelectors';
import { useOpenNewGoal } from './useOpenNewGoal';
import '../strings';

/** The way to one more goal, as long as the customer may have one. */
export function SetGoalCell() {
  const userId = useAppSelector(selectUserId);
  const count = useAppSelector(selectUserCreatedSavingsGoalsCount(userId));
  const most = useAppSelector(selectMaxNumberOfUserGeneratedPockets);
  const openNewGoal = useOpenNewGoal();
  // An undefined limit hides the card too, so it isn't offered before the limit is known. With a
  // limit of 5, a customer with 4 goals sees it and one with 5 doesn't.
  if (most === undefined || count >= most) return null;
  return (
    <Card testID="set-goal-card">
      <SmallCell
        LeftmostColumn={<VANTUIcon name="GoalsTarget" size="sxl" testID="set-goal-cell-icon" />}
        leftColumnPrimaryLabel={templateTs1('savingsSetGoalLabelPrimary')}
        leftColumnSecondaryLabel={templateTs1('savingsSetGoalLabelSecondary')}
        multilineSecondaryLabel
        onPress={openNewGoal}
        analytics={['SetSavingsGoal']}
        testID="set-goal-cell"
      />
    </Card>
  );
}
