import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { setSavingsGoalStatus, showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { Transfer } from '@/domain/transfers/execution/Transfer';
import { useCardCheck } from '@/domain/transfers/progress/useCardCheck';
import { useTransferProgress } from '@/domain/transfers/progress/useTransferProgress';
import type { TransferRuleResult } from '@/domain/transfers/rules/runRules';
import type { GoalTransferParams } from '@/modules/savePocket/routes';
import { createUuid } from '@/platform/createUuid';
import { useTransferCompletionCallback } from '../progress/useTransferCompletionCallback';
import { useTransferToast } from '../progress/useTransferToast';
import { useGoalPocket } from './useGoalPocket';
import './strings';

const logger = new EnhancedLogger({ namespace: 'SAVE_POCKET_GOAL_TRANSFER', teamTag: 'CORE_APP' });

type Options = {
  params: GoalTransferParams;
  transfer?: Transfer & { toAccount: PocketTransferAccount };
  rules: TransferRuleResult;
  openSheet: () => void;
  closeSheet: () => void;
  clearAmount: () => void;
};

/** Moves money into a goal, which is made first if need be; each of them once. */
export function useFundGoal(options: Options) {
  const { params, transfer, rules, openSheet, closeSheet, clearAmount } = options;
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const showTransferToast = useTransferToast('Savings');
  const { show } = useToast();
  const runAlone = useOneAtATime();
  const goal = useGoalPocket(params, closeSheet);
  const name = transfer?.toAccount.name ?? '';

  const leave = useTransferCompletionCallback(navigation);
  function tellOfMissingAmount() {
    const headerText = templateTs1('goalLacksAmountHeader', { name });
    const subheaderText = templateTs1('goalLacksAmountSubheader');
    dispatch(showErrorModal({ headerText, subheaderText, product: 'Savings' }));
  }

  const progress = useTransferProgress({
    transfer,
    rules,
    closeSheet,
    onMoved(moved, transferType) {
      leave();
      if (goal.lacksAmount()) tellOfMissingAmount();
      // The goal's page celebrates its first money.
      else if (!params.isEditing) dispatch(setSavingsGoalStatus({ goalCreated: true }));
      if (params.isEditing) showTransferToast(moved, transferType);
    },
    card: { confirmWithBank: useCardCheck(), partOffer: { openSheet, clearAmount } },
    product: 'Savings',
    refusedHeader: 'goalTransferRefusedHeader',
    logger,
    failureText: 'Unable to complete fund goal transfer command',
  });

  async function confirm() {
    if (progress.isUnderWay) return;
    // Says why, without sending anything.
    if (!transfer || !rules.allow) return void (await progress.confirm());
    const toAccount = await goal.getPocketOrCreateNew(transfer.toAccount);
    if (toAccount) await progress.send({ ...transfer, toAccount, variant: createUuid() });
  }

  async function makeWithoutMoney() {
    if (progress.isUnderWay || !(await goal.getPocketOrCreateNew(transfer?.toAccount))) return;
    leave();
    if (goal.lacksAmount()) return tellOfMissingAmount();
    show({
      header: templateTs1('goalMadeToastHeader', { name }),
      subheader: templateTs1('goalMadeToastSubheader'),
      product: 'Savings',
    });
  }

  return {
    isBusy: goal.isMaking || progress.isUnderWay,
    isChecking: progress.isChecking,
    partialDebit: progress.partialDebit,
    confirm: () => runAlone(confirm),
    makeWithoutMoney: () => runAlone(makeWithoutMoney),
  };
}
