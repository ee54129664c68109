import { selectUserDebitAFTSendThirtyDayLimit } from '@/core/bankingUser/bankingUserFigureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { TransferAccount } from '@/modules/banking/transferAccounts/TransferAccount';
import { shouldRunAFTRules } from '@/modules/banking/transferAccounts/transferTerms';
import {
  isDebitCardToPocketTransfer,
  type TransferType,
} from '@/modules/banking/transferAccounts/transferTypes';
import { isDebitAFTTransferAmountValid } from '../../rules/debitCardChecks';
import { type LegRuleResult, runLegRules } from './runLegRules';

type Options = {
  transferAmount: number;
  transferType?: TransferType;
  fromAccount?: TransferAccount;
  debitAFTMinimumTransactionAmount?: number;
};

/** Whether the amount may be taken from a debit card. */
export function useDebitAFTRules(options: Options): LegRuleResult {
  const { transferAmount, transferType, fromAccount, debitAFTMinimumTransactionAmount } = options;
  const limits = useAppSelector(selectUserDebitAFTSendThirtyDayLimit);
  if (!isDebitCardToPocketTransfer(transferType) || !shouldRunAFTRules(fromAccount)) {
    return { allow: true };
  }
  return runLegRules(() =>
    isDebitAFTTransferAmountValid({ transferAmount, limits, debitAFTMinimumTransactionAmount }),
  );
}
