import { useState } from 'react';
import { ColorData, IconData } from '@/components/accountIcons/GoalIcon';
import { useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { sumDollars } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { OwnerRelation, PocketType, TRANSFER_FREQUENCY } from '@/domain/banking/endpoints';
import type { NewGoal } from '@/domain/banking/goals/makeGoal';
import { useGetUserACHTransferLimitsQuery } from '@/domain/bankingUser/bankingUsersApi';
import { isPocketAccount } from '@/domain/transfers/accounts/accountKinds';
import { selectInitialTransferMoneySourcePocket } from '@/domain/transfers/accounts/pocketAccountLists';
import { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import { useActivityAhead } from '@/domain/transfers/execution/useTransferQueries';
import {
  DEFAULT_SAVE_POCKET_RECURRING_TRANSFER_STATE,
  startRecurrence,
} from '@/domain/transfers/recurringTransfers';
import type { TransferRuleResult } from '@/domain/transfers/rules/runRules';
import { runAddMoneyRules } from '@/domain/transfers/rules/transferAmountRules';
import { useTransferRules } from '@/domain/transfers/rules/useTransferRules';
import type { GoalTransferParams } from '@/modules/savePocket/routes';
import { createUuid } from '@/platform/createUuid';
import { withBalance } from '../addMoney/useAddMoneyForm';
import type { LinkedAccountBalances } from '../sheets/useExecuteLinkedAccountsBalanceInquiry';
import { useChoiceFromParams } from '../useChoiceFromParams';

/** What the customer has chosen so far, and whether that can be sent to the goal. */
export function useGoalTransferForm(params: GoalTransferParams, balances: LinkedAccountBalances) {
  const userId = useAppSelector(selectUserId);
  const keypadAmount = useKeypadAmount();
  const { amount } = keypadAmount;
  const [idempotencyKey] = useState(createUuid);
  const [fromId, setFromId] = useChoiceFromParams(params.fromAccountId);
  const [recurrence, setRecurringTransfer] = useState(() => startRecurrence(params.isRecurrent));

  const chosen = useAppSelector(selectTransferAccountById({ userId, accountId: fromId }));
  const checking = useAppSelector(selectInitialTransferMoneySourcePocket({ userId }));
  // Where the chosen one was removed on another device, the money mustn't come from elsewhere unasked.
  const fromAccount = fromId ? chosen : checking;
  const existing = useAppSelector(
    selectTransferAccountById({ userId, accountId: params.toAccountId }),
  );
  const toAccount = isPocketAccount(existing) ? existing : accountToBe(params);
  useActivityAhead(fromAccount);

  // No card is charged again and again.
  const recurringTransfer = fromAccount?.isDebitCard
    ? DEFAULT_SAVE_POCKET_RECURRING_TRANSFER_STATE
    : recurrence;
  const rules = useGoalTransferRules({
    fromAccount: withBalance(fromAccount, balances),
    toAccount,
    transferAmount: amount,
    recurringTransferState: recurringTransfer,
  });
  return {
    ...keypadAmount,
    fromAccount,
    setFromAccount: ({ id }: { id: string }) => setFromId(id),
    toAccount,
    recurringTransfer,
    setRecurringTransfer,
    rules,
    missing: missingFor(toAccount, params.goalAmount),
    transfer: fromAccount && {
      fromAccount,
      toAccount,
      amount,
      recurringTransfer,
      idempotencyKey,
      check: 'as often as asked' as const,
    },
  };
}

function useGoalTransferRules(
  transfer: Parameters<typeof useTransferRules>[0],
): TransferRuleResult {
  const userId = useAppSelector(selectUserId);
  const { data: achLimits } = useGetUserACHTransferLimitsQuery({ userId });
  const pairRules = useTransferRules(transfer);
  const { fromAccount, transferAmount, recurringTransferState } = transfer;
  // It is paid out of a paycheck that hasn't come yet.
  if (recurringTransferState.frequency === TRANSFER_FREQUENCY.UponDirectDeposit) {
    return { allow: true };
  }
  const sourceRules = runAddMoneyRules({
    amount: transferAmount,
    fromAccount,
    userACHTransferLimit: fromAccount?.isLinkedAccount ? achLimits : undefined,
    recurringTransferOptions: recurringTransferState,
  });
  return sourceRules.allow ? pairRules : sourceRules;
}

/** What a goal still lacks, in dollars. */
export const missingFor = ({ account }: PocketTransferAccount, goalAmount = 0): number =>
  Math.max(sumDollars([account.goal_amount ?? goalAmount, -account.available_balance]), 0);

/** The goal as the back end will make it, for the rules and for whoever reads the form. */
const accountToBe = ({ pocketName = '' }: GoalTransferParams) =>
  new PocketTransferAccount({
    pocket_id: 'new-goal',
    name: pocketName,
    type: PocketType.Saving,
    is_default: false,
    balance: 0,
    available_balance: 0,
    context_user_relation: OwnerRelation.Owner,
    members: [],
    active_features: [],
  });

/** Nothing when the customer's description lacks something. */
export function toNewGoal(params: GoalTransferParams): NewGoal | undefined {
  const icon = IconData[params.pocketIcon ?? -1]?.id;
  const color = ColorData[params.pocketColor ?? -1]?.id;
  if (!params.pocketName || !icon || !color) return undefined;
  return { name: params.pocketName, iconConfig: { icon, color }, goalAmount: params.goalAmount };
}
