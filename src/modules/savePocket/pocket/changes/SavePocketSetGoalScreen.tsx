import type { StaticScreenProps } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingCommandUpdatePocketGoalMutation } from '@/domain/banking/commands/pocketCommands';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { GoalAmountPage } from '../../goal/GoalAmountPage';
import '../strings';
import { useSavePocketNavigation } from '../useSavePocketNavigation';
import { PocketToChange } from './PocketToChange';
import { usePocketChange } from './usePocketChange';

const logger = baseLogger.extend('Saving Goals - Update/Disable Goal');

export const SavePocketSetGoalScreen = ({ route }: StaticScreenProps<{ pocketId: string }>) => (
  <PocketToChange pocketId={route.params.pocketId}>
    {(pocket) => <GoalPage pocket={pocket} />}
  </PocketToChange>
);

/** No amount at all takes the goal away; what is saved stays. */
const NO_GOAL = 0;

function GoalPage({ pocket }: { pocket: BankingPocket }) {
  const { pocket_id, name, goal_amount: before = NO_GOAL } = pocket;
  const { goBack } = useSavePocketNavigation();
  const { change, isBusy } = usePocketChange();
  const [updateGoal] = useBankingCommandUpdatePocketGoalMutation();

  async function submit(goal_amount: number) {
    const isChanged = await change(
      async () => {
        const reply = await updateGoal({ pocket_id, goal_amount });
        if (reply.error) logger.error('Update goal command failed', { error: reply.error });
        return reply;
      },
      templateTs1(goal_amount ? 'savePocketGoalAmountUpdated' : 'savePocketGoalRemoved'),
    );
    if (isChanged) goBack();
  }

  return (
    <GoalAmountPage
      title={templateTs1(before ? 'savePocketSetGoalChangeHeader' : 'savePocketSetGoalHeader')}
      subtitle={templateTs1('savePocketSetGoalSubheader', { pocketName: name })}
      goalAmount={before}
      buttonText={templateTs1('savePocketSaveButton')}
      buttonAnalytics={['SavePocketSetGoal']}
      isBusy={isBusy}
      onSubmit={submit}
      testID="set-goal"
    >
      {before ? (
        <Button
          variant="tertiary"
          color="productSavings"
          disabled={isBusy}
          onPress={() => submit(NO_GOAL)}
          analytics={['SavePocketRemoveGoal']}
          testID="set-goal-remove"
        >
          {templateTs1('savePocketRemoveGoal')}
        </Button>
      ) : null}
    </GoalAmountPage>
  );
}
