/*
 * Makes a goal from the name in the route and the picture picked on the page, then rebuilds the
 * history around the new pocket. The footer button passes the current picks to the handler, which
 * runs one at a time. A created pocket's id feeds both new routes: its own page and the transfer
 * into it.
 */
import { type RouteProp, useNavigation } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ColorData, IconData } from '@/components/accountIcons/GoalIcon';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useResetNavigation } from '@/core/navigation/useResetNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreateGoalMutation } from '@/domain/banking/goals/useCreateGoalMutation';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import type { GoalDescription, SavePocketRoutes } from '../routes';
import { GoalIconPage } from './GoalIconPage';

interface CreateSavePocketIconScreenProps {
  route: RouteProp<SavePocketRoutes, 'CreateSavePocketIcon'>;
}

/** Makes the goal, whose first money is then asked for above its own page. */
export function CreateSavePocketIconScreen({ route }: CreateSavePocketIconScreenProps) {
  const navigation = useNavigation();
  const userId = useAppSelector(selectUserId);
  const runAlone = useOneAtATime();
  const resetNavigation = useResetNavigation();
  // May be undefined if no such pocket is found; the transfer route then gets no source account.
  const fromAccountId = useAppSelector(selectDefaultSpendPocket(userId))?.pocket_id;
  const { executeCreateGoal, isCreateGoalLoading } = useCreateGoalMutation();

  // The picks arrive as places in the lists and are sent as ids, so the order of the lists must be
  // the same here and in the picker. A place outside a list falls back to an empty id instead of
  // throwing.
  async function create({ pocketName: name, pocketIcon, pocketColor }: GoalDescription) {
    const icon = IconData[pocketIcon]?.id ?? '';
    const color = ColorData[pocketColor]?.id ?? '';
    const made = await executeCreateGoal({ name, iconConfig: { icon, color } });
    // If nothing was made, the customer stays here. If they left while the request ran, the goal
    // exists but the history is left alone, since a reset would pull them away from where they are
    // now.
    if (!made || !navigation.isFocused()) return;
    const { pocket_id: pocketId } = made.pocket;
    // The order counts: the transfer comes last and so lies on top, and going back from it lands
    // on the goal.
    resetNavigation({
      keepHistoryBefore: 'CreateSavePocket',
      newRoutes: [
        { name: 'SavePocketDetails', params: { pocketId } },
        { name: 'GoalTransfer', params: { fromAccountId, toAccountId: pocketId } },
      ],
    });
  }

  return (
    <GoalIconPage
      pocketName={route.params.pocketName}
      renderFooter={(goal) => (
        <Button
          color="productSavings"
          loading={isCreateGoalLoading}
          onPress={() => runAlone(() => create(goal))}
          analytics={['CreateSavePocketButton']}
          testID="create-pocket"
        >
          {templateTs1('createSavePocketButton')}
        </Button>
      )}
    />
  );
}
