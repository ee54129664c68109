import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { PocketType } from '@/domain/banking/endpoints';
import { selectTransferAccountByTransferType } from '@/domain/transfers/accounts/preselectedAccount';
import { getTransferType } from '@/domain/transfers/accounts/transferTypes';
import {
  chooseAccount,
  type Direction,
  type Sides,
} from '@/domain/transfers/accounts/useOfferedAccounts';
import {
  DEFAULT_RECURRING_TRANSFER_STATE,
  startRecurrence,
} from '@/domain/transfers/recurringTransfers';
import { runRecurringTransferRules } from '@/domain/transfers/rules/transferRules';
import { useTransferPermissions } from '@/domain/transfers/rules/useTransferPermissions';
import { useTransferRules } from '@/domain/transfers/rules/useTransferRules';
import type { TransferParams } from '../routes';

/** The pocket that a transfer with another bank starts with. */
const POCKET_SIDE: Partial<Record<string, Direction>> = {
  'external-to-pocket': 'to',
  'pocket-to-external': 'from',
};

/** What the customer has filled in, and whether it makes a transfer. */
export function useTransferForm(params: TransferParams) {
  const { transferType: startType = 'pocket-to-pocket' } = params;
  const userId = useAppSelector(selectUserId);
  const { userCanTransferFromLinkedAccount } = useTransferPermissions();
  const [ids, setIds] = useState({
    from: params.fromAccountId ?? '',
    to: params.toAccountId ?? '',
  });
  const [amount, setAmount] = useState(0);
  const [recurrence, setRecurrence] = useState(() => startRecurrence(params.isRecurrent));

  const select = (direction: Direction) =>
    selectTransferAccountByTransferType({
      userId,
      direction,
      fromAccountId: ids.from,
      toAccountId: ids.to,
      transferType: startType,
      pocketType: POCKET_SIDE[startType] === direction ? PocketType.Spending : undefined,
      userCanTransferFromLinkedAccount,
    });
  const sides: Sides = {
    from: useAppSelector(select('from')),
    to: useAppSelector(select('to')),
  };

  const canRepeat = runRecurringTransferRules(sides).allow;
  const recurringTransfer = canRepeat ? recurrence : DEFAULT_RECURRING_TRANSFER_STATE;
  const rules = useTransferRules({
    fromAccount: sides.from,
    toAccount: sides.to,
    transferAmount: amount,
    recurringTransferState: recurringTransfer,
  });

  return {
    sides,
    choose: (direction: Direction, accountId: string) =>
      setIds(chooseAccount(sides, direction, accountId)),
    amount,
    setAmount,
    canRepeat,
    recurringTransfer,
    setRecurrence,
    rules,
    transferType: getTransferType({ fromAccount: sides.from, toAccount: sides.to }),
  };
}
