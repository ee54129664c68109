import type { TransferAccount } from '../accounts/TransferAccount';
import { requiresBalanceCheck } from '../accounts/transferTerms';
import { isRecurringTransfer, type RecurringTransferState } from '../recurringTransfers';
import { isTransferAccountDefined } from './accountChecks';
import {
  isACHTransferAmountValid,
  isFundingAccountBalanceValid,
  isTransferAmountValid,
  isWirelessTransferAmountValid,
} from './amountChecks';
import { type BaseLimit, MAX_TRANSFER_AMOUNT } from './limits';
import { runRules, type TransferRuleResult } from './runRules';

type BaseTransfer = { amount: number; isRecurrent: boolean; fromAccount?: TransferAccount };

/** What holds for an amount before the customer has said where it goes. */
export const runBaseTransferRules = ({ amount, isRecurrent, fromAccount }: BaseTransfer) =>
  runRules(() => {
    isTransferAmountValid(amount, MAX_TRANSFER_AMOUNT);
    isTransferAccountDefined('from', fromAccount);
    if (!isRecurrent) isFundingAccountBalanceValid(fromAccount, amount);
  });

type MoneyOut = BaseTransfer & {
  /** Only money for other banks is held to their limit. */
  transferType: 'internal' | 'external';
  userACHTransferLimit?: BaseLimit;
};

export function runTransferMoneyAmountRules(transfer: MoneyOut): TransferRuleResult {
  const result = runBaseTransferRules(transfer);
  if (!result.allow || transfer.transferType !== 'external') return result;
  return runRules(() =>
    isACHTransferAmountValid({
      transferAmount: transfer.amount,
      limitAmount: transfer.userACHTransferLimit?.amount,
    }),
  );
}

type MoneyIn = {
  amount: number;
  fromAccount?: TransferAccount;
  userACHTransferLimit?: BaseLimit;
  recurringTransferOptions: RecurringTransferState;
  product?: string;
  wirelessAmountNeeded?: number;
};

export const runAddMoneyRules = (transfer: MoneyIn) =>
  runRules(() => {
    const { amount, fromAccount } = transfer;
    const { frequency, startDate } = transfer.recurringTransferOptions;
    const isRecurring = isRecurringTransfer(frequency);
    if (fromAccount && requiresBalanceCheck({ fromAccount, isRecurring, startDate })) {
      isFundingAccountBalanceValid(fromAccount, amount, fromAccount.availableBalance);
    }
    isACHTransferAmountValid({
      transferAmount: amount,
      limitAmount: transfer.userACHTransferLimit?.amount,
    });
    if (transfer.product === 'Wireless') {
      isWirelessTransferAmountValid({
        transferAmount: amount,
        wirelessAmountNeeded: transfer.wirelessAmountNeeded,
      });
    }
  });

export const runFennixDepositAmountRules = ({
  amount,
  maxAmount,
  minAmount,
}: {
  amount: number;
  maxAmount?: number;
  minAmount?: number;
}) => runRules(() => isTransferAmountValid(amount, maxAmount, minAmount));
