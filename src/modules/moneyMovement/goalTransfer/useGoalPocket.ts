import {
  CommonActions,
  type NavigationState,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';
import { GoalNotMadeError, type MadeGoal, makeGoal } from '@/domain/banking/goals/makeGoal';
import { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import type { GoalTransferParams } from '@/modules/savePocket/routes';
import type { HistoryRoute } from '../progress/useTransferCompletionCallback';
import { toNewGoal } from './useGoalTransferForm';
import './strings';

/** The goal that the screen's money is for, which is made when it is first needed. */
export function useGoalPocket(params: GoalTransferParams, closeSheet: () => void) {
  const store = useAppStore();
  const completeTask = useChecklistOptimisticCacheUpdate();
  const standOnGoal = useStandOnGoal();
  const [isMaking, setIsMaking] = useState(false);
  const made = useRef<MadeGoal>(undefined);

  /** Nothing when there is no goal, which the customer then knows. */
  async function getPocketOrCreateNew(
    existing?: PocketTransferAccount,
  ): Promise<PocketTransferAccount | undefined> {
    if (made.current) return new PocketTransferAccount(made.current.pocket);
    if (existing && params.toAccountId) return existing;
    const goal = toNewGoal(params);
    setIsMaking(true);
    try {
      if (!goal) throw new Error('INVALID_ACCOUNT_OR_POCKET_DATA');
      made.current = await makeGoal(store, goal);
      completeTask('create-savings-goal');
      standOnGoal(made.current.pocket.pocket_id);
      return new PocketTransferAccount(made.current.pocket);
    } catch (error) {
      closeSheet();
      store.dispatch(showErrorModal(explainGoalError(error)));
      return undefined;
    } finally {
      setIsMaking(false);
    }
  }

  return {
    getPocketOrCreateNew,
    isMaking,
    /** Made by this screen, without the amount that it was to have. */
    lacksAmount: () => made.current?.lacksAmount === true,
  };
}

function explainGoalError(error: unknown) {
  if (!(error instanceof GoalNotMadeError)) return { ...explainTransferError(error), product };
  const [header, subheader] =
    error.outcome === 'refused'
      ? ['goalNotMadeHeader', 'goalNotMadeSubheader']
      : ['goalUnconfirmedHeader', 'goalUnconfirmedSubheader'];
  return { headerText: templateTs1(header), subheaderText: templateTs1(subheader), product };
}

const product = 'Savings' as const;

/** Puts the goal's own page in the place of those that described it: nobody goes back to make it again. */
function useStandOnGoal() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return (pocketId: string) =>
    navigation.dispatch((state: NavigationState) => {
      const own = state.routes.find((route) => route.key === key);
      if (!own) return CommonActions.setParams({});
      const { key: ownKey, name } = own;
      const routes: HistoryRoute[] = [
        { name: 'SavePocketDetails', params: { pocketId } },
        // With its key the screen stays as it is.
        { key: ownKey, name, params: { ...own.params, toAccountId: pocketId } },
      ];
      return CommonActions.reset({ index: 1, routes });
    });
}
