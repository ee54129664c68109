import { useState } from 'react';
import { useKeypadAmount } from '@/components/keypad/useKeypadAmount';
import { useGetUserACHTransferLimitsQuery } from '@/core/bankingUser/bankingUsersApi';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useActivityAhead } from '@/domain/transfers/execution/useTransferQueries';
import {
  DEFAULT_RECURRING_TRANSFER_STATE,
  isRepeated,
  startRecurrence,
} from '@/domain/transfers/recurringTransfers';
import { runTransferMoneyAmountRules } from '@/domain/transfers/rules/transferAmountRules';
import { runRecurringTransferRules } from '@/domain/transfers/rules/transferRules';
import { useTransferRules } from '@/domain/transfers/rules/useTransferRules';
import { explainRefusal } from '@/domain/transfers/texts/resultTexts';
import { createUuid } from '@/platform/uuid/createUuid';
import type { TransferParams } from '../navigation/routes';
import './strings';
import { useTransferMoneyAccounts } from './useTransferMoneyAccounts';

/** What the customer has chosen so far, and whether it makes a transfer. */
export function useTransferMoneyForm(params: TransferParams) {
  const userId = useAppSelector(selectUserId);
  const keypadAmount = useKeypadAmount();
  const accounts = useTransferMoneyAccounts(params);
  const { amount } = keypadAmount;
  const { fromAccount, toAccount, segment } = accounts;
  const [screenKey] = useState(() => params.idempotencyKey || createUuid());
  const [recurrence, setRecurringTransfer] = useState(() => startRecurrence(params.isRecurrent));
  const canRepeat = runRecurringTransferRules({ from: fromAccount, to: toAccount }).allow;
  const recurringTransfer = canRepeat ? recurrence : DEFAULT_RECURRING_TRANSFER_STATE;
  useActivityAhead(fromAccount);

  const { data: achLimits } = useGetUserACHTransferLimitsQuery({ userId });
  const amountRules = runTransferMoneyAmountRules({
    amount,
    fromAccount,
    isRecurrent: isRepeated(recurringTransfer),
    transferType: segment,
    userACHTransferLimit: achLimits?.push,
  });
  const rules = useTransferRules({
    fromAccount,
    toAccount,
    transferAmount: amount,
    recurringTransferState: recurringTransfer,
  });
  const obstacle = findObstacle(accounts);

  return {
    ...keypadAmount,
    ...accounts,
    recurringTransfer,
    setRecurringTransfer,
    isAmountAllowed: amountRules.allow && !obstacle,
    refusal: obstacle ?? (amount > 0 ? explainRefusal(amountRules) : undefined),
    rules,
    transfer: fromAccount &&
      toAccount && { fromAccount, toAccount, amount, recurringTransfer, idempotencyKey: screenKey },
  };
}

/** Why no amount at all can go the chosen way. */
function findObstacle(accounts: ReturnType<typeof useTransferMoneyAccounts>): string | undefined {
  const { fromAccount, segment, isSegmentOpen } = accounts;
  const isExternal = segment === 'external';
  if (!isSegmentOpen) {
    return templateTs1(
      isExternal ? 'transferMoneyExternalUnavailableText' : 'transferMoneyInternalUnavailableText',
    );
  }
  const staysInside = fromAccount?.account.active_features.includes('ach_out') === false;
  return isExternal && staysInside ? templateTs1('transferMoneyStaysInsideText') : undefined;
}
