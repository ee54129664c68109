import { useState } from 'react';
import { useGetUserACHTransferLimitsQuery } from '@/core/bankingUser/bankingUsersApi';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectInitialAddMoneyDestinationPocket } from '@/modules/banking/transferAccounts/pocketAccountLists';
import { selectTransferAccountByTransferType } from '@/modules/banking/transferAccounts/preselectedAccount';
import { selectTransferAccountById } from '@/modules/banking/transferAccounts/transferAccountSelectors';
import { createUuid } from '@/platform/uuid/createUuid';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '../constants/recurringTransfers';
import { useActivityAhead } from '../execution/useActivityAhead';
import type { TransferParams } from '../navigation/routes';
import { startRecurrence } from '../recurring/startRecurrence';
import { runAddMoneyRules } from '../rules/transferAmountRules';
import { useTransferRules } from '../rules/useTransferRules';
import { useKeypadAmount } from '../sheets/useKeypadAmount';
import { useTransferPermissions } from '../transfer/useTransferPermissions';

/** What the customer has chosen so far, and whether it makes a transfer. */
export function useAddMoneyForm(params: TransferParams) {
  const userId = useAppSelector(selectUserId);
  const [fromId, setFromId] = useState(params.fromAccountId);
  const [toId, setToId] = useState(params.toAccountId);
  const keypadAmount = useKeypadAmount();
  const { amount } = keypadAmount;
  const [screenKey] = useState(() => params.idempotencyKey || createUuid());
  const [recurrence, setRecurringTransfer] = useState(() => startRecurrence(params.isRecurrent));

  const { userCanTransferFromLinkedAccount } = useTransferPermissions();
  const fromAccount = useAppSelector(
    selectTransferAccountByTransferType({
      userId,
      direction: 'from',
      fromAccountId: fromId,
      transferType: params.transferType,
      userCanTransferFromLinkedAccount,
    }),
  );
  const chosenPocket = useAppSelector(selectTransferAccountById({ userId, accountId: toId }));
  const checking = useAppSelector(selectInitialAddMoneyDestinationPocket({ userId }));
  const toAccount = chosenPocket ?? checking;
  const recurringTransfer = fromAccount?.isDebitCard
    ? DEFAULT_RECURRING_TRANSFER_STATE
    : recurrence;
  useActivityAhead(toAccount);

  const { data: achLimits } = useGetUserACHTransferLimitsQuery({ userId });
  const pairRules = useTransferRules({
    fromAccount,
    toAccount,
    transferAmount: amount,
    recurringTransferState: recurringTransfer,
  });
  const amountRules = runAddMoneyRules({
    amount,
    fromAccount,
    // Of no concern to cards, which have limits of their own.
    userACHTransferLimit: fromAccount?.isDebitCard ? undefined : achLimits?.pull,
    recurringTransferOptions: recurringTransfer,
    product: params.product,
    wirelessAmountNeeded: params.wirelessAmountNeeded,
  });

  return {
    fromAccount,
    toAccount,
    setFromAccount: ({ id }: { id: string }) => setFromId(id),
    setToAccount: ({ id }: { id: string }) => setToId(id),
    ...keypadAmount,
    recurringTransfer,
    setRecurringTransfer,
    amountRules,
    rules: amountRules.allow ? pairRules : amountRules,
    transfer: fromAccount &&
      toAccount && {
        fromAccount,
        toAccount,
        amount,
        recurringTransfer,
        idempotencyKey: screenKey,
      },
  };
}
