import { selectUserDebitAFTSendThirtyDayLimit } from '@/core/bankingUser/bankingUserFigureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { shouldRunAFTRules } from '@/domain/transfers/accounts/transferTerms';
import {
  isDebitCardToPocketTransfer,
  type TransferType,
} from '@/domain/transfers/accounts/transferTypes';
import { isDebitAFTTransferAmountValid } from '@/domain/transfers/rules/debitCardChecks';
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
