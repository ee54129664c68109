import { selectUserDebitOCTSendThirtyDayLimit } from '@/core/bankingUser/bankingUserFigureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import {
  isPocketToDebitCardTransfer,
  type TransferType,
} from '@/domain/transfers/accounts/transferTypes';
import { isDebitOCTTransferAmountValid } from '@/domain/transfers/rules/debitCardChecks';
import { getBaseLimit } from '@/domain/transfers/rules/limits';
import { type LegRuleResult, runLegRules } from './runLegRules';
import { useDebitOCTFee } from './useDebitOCTFee';

type Options = {
  fromAccount?: TransferAccount;
  transferAmount: number;
  transferType?: TransferType;
};

/** Whether the amount, with its fee, may be pushed to a debit card. */
export function useDebitOCTRules(options: Options): LegRuleResult {
  const { fromAccount, transferAmount, transferType } = options;
  const limits = getBaseLimit(useAppSelector(selectUserDebitOCTSendThirtyDayLimit));
  const fees = useDebitOCTFee(transferAmount);
  if (!isPocketToDebitCardTransfer(transferType)) return { allow: true };
  return runLegRules(() =>
    isDebitOCTTransferAmountValid({
      availableBalance: fromAccount?.availableBalance ?? 0,
      transferAmount,
      limits,
      fees,
    }),
  );
}
