import {
  CommonActions,
  type NavigationState,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useRef } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import type { MadeGoal } from '@/domain/banking/goals/makeGoal';
import { useCreateGoalMutation } from '@/domain/banking/goals/useCreateGoalMutation';
import { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { GoalTransferParams } from '@/modules/savePocket/routes';
import { toNewGoal } from './useGoalTransferForm';

/** The goal that the screen's money is for, which is made when it is first needed. */
export function useGoalPocket(params: GoalTransferParams, closeSheet: () => void) {
  const dispatch = useAppDispatch();
  const { executeCreateGoal, isCreateGoalLoading } = useCreateGoalMutation();
  const standOnGoal = useStandOnGoal();
  const made = useRef<MadeGoal>(undefined);

  /** Nothing when there is no goal, which the customer then knows. */
  async function getPocketOrCreateNew(
    existing?: PocketTransferAccount,
  ): Promise<PocketTransferAccount | undefined> {
    if (made.current) return new PocketTransferAccount(made.current.pocket);
    if (existing && params.toAccountId) return existing;
    const goal = toNewGoal(params);
    if (!goal) {
      closeSheet();
      dispatch(showErrorModal());
      return undefined;
    }
    made.current = await executeCreateGoal(goal, closeSheet);
    if (!made.current) return undefined;
    standOnGoal(made.current.pocket.pocket_id);
    return new PocketTransferAccount(made.current.pocket);
  }

  return {
    getPocketOrCreateNew,
    isMaking: isCreateGoalLoading,
    /** Made by this screen, without the amount that it was to have. */
    lacksAmount: () => made.current?.lacksAmount === true,
  };
}

/** Puts the goal's own page in the place of those that described it: nobody goes back to make it again. */
function useStandOnGoal() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return (pocketId: string) =>
    navigation.dispatch((state: NavigationState) => {
      const own = state.routes.find((route) => route.key === key);
      // Whoever has left meanwhile finds the goal among the savings.
      if (!own) return CommonActions.reset(state);
      const routes = [
        { name: 'SavePocketDetails', params: { pocketId } },
        // With its key the screen stays as it is. Leaving it doesn't give up the goal anymore.
        { ...own, params: { ...own.params, toAccountId: pocketId, isModal: false } },
      ];
      // The reset gives the new route its key.
      return CommonActions.reset({ ...state, index: 1, routes } as NavigationState);
    });
}
