import { TRANSFER_FREQUENCY } from '@/domain/banking/endpoints';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import type { Transfer } from '@/domain/transfers/execution/Transfer';
import { useTransferProgress } from '@/domain/transfers/progress/useTransferProgress';
import type { TransferRuleResult } from '@/domain/transfers/rules/runRules';

type Options = {
  /** Without both accounts there is none. */
  transfer?: Transfer;
  rules: TransferRuleResult;
  closeSheet: () => void;
  onMoved: (transfer: Transfer, transferType: TransferType) => void;
};

/** Sends the money, by way of a code from a text message where the back end asks for one. */
export function useTransferMoney({ rules, ...options }: Options) {
  // It is paid out of a paycheck that hasn't come yet.
  const waitsForPay =
    options.transfer?.recurringTransfer.frequency === TRANSFER_FREQUENCY.UponDirectDeposit;
  const { isUnderWay, isChecking, confirm, stepUp } = useTransferProgress({
    ...options,
    rules: waitsForPay ? { allow: true } : rules,
    asksForCode: true,
  });
  return { isUnderWay, isChecking, confirm: () => void confirm(), stepUp };
}
