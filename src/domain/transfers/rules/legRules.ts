import {
  selectDebitOCTFeePercentageConstant,
  selectDebitOCTMinimumFeeConstant,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { getMessageFromError } from '@/core/errors/getMessageFromError';
import { toCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectUserDebitAFTSendThirtyDayLimit,
  selectUserDebitOCTSendThirtyDayLimit,
} from '@/domain/bankingUser/bankingUserSelectors';
import type { TransferAccount } from '../accounts/TransferAccount';
import { getDebitOCTFeeAmount, shouldRunAFTRules } from '../accounts/transferTerms';
import {
  isDebitCardToPocketTransfer,
  isPocketToDebitCardTransfer,
  type TransferType,
} from '../accounts/transferTypes';
import { isFundingAccountBalanceValid } from './amountChecks';
import { isDebitAFTTransferAmountValid, isDebitOCTTransferAmountValid } from './debitCardChecks';
import { getBaseLimit } from './limits';
import { TransferRuleError } from './runRules';
import '../texts/strings';

/** Whether one side of a transfer may be used; the error tells rows more than its message. */
export type LegRuleResult = {
  allow: boolean;
  reason?: string;
  /** The reason is written for the customer. */
  display?: boolean;
  error?: TransferRuleError;
};

type Funds = {
  account?: TransferAccount;
  transferAmount: number;
  /** What another bank told of the account there. */
  externalAccountBalance?: number;
  isRecurrent: boolean;
};

/** Whether the account holds the amount; nobody knows what it will hold on a later day. */
export function useFundingAccountBalanceRules(options: Funds): LegRuleResult {
  const { account, transferAmount, externalAccountBalance, isRecurrent } = options;
  if (!account) return { allow: false };
  if (isRecurrent) return { allow: true };
  return runLegRules(() =>
    isFundingAccountBalanceValid(account, transferAmount, externalAccountBalance),
  );
}

type Pull = {
  transferAmount: number;
  transferType?: TransferType;
  fromAccount?: TransferAccount;
  debitAFTMinimumTransactionAmount?: number;
};

/** Whether the amount may be taken from a debit card. */
export function useDebitAFTRules(options: Pull): LegRuleResult {
  const { transferAmount, transferType, fromAccount, debitAFTMinimumTransactionAmount } = options;
  const limits = useAppSelector(selectUserDebitAFTSendThirtyDayLimit);
  if (!isDebitCardToPocketTransfer(transferType) || !shouldRunAFTRules(fromAccount)) {
    return { allow: true };
  }
  return runLegRules(() =>
    isDebitAFTTransferAmountValid({ transferAmount, limits, debitAFTMinimumTransactionAmount }),
  );
}

type Push = {
  fromAccount?: TransferAccount;
  transferAmount: number;
  transferType?: TransferType;
};

/** Whether the amount, with its fee, may be pushed to a debit card. */
export function useDebitOCTRules(options: Push): LegRuleResult {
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

/** What it costs to push the amount to a debit card, in dollars. */
export const useDebitOCTFee = (amount: number): number | undefined =>
  getDebitOCTFeeAmount(
    amount,
    useAppSelector(selectDebitOCTFeePercentageConstant),
    useAppSelector(selectDebitOCTMinimumFeeConstant),
  );

/** The fee of a push to a card comes on top of the amount. */
export const describeCardFee = (amount: number, fee: number): string =>
  templateTs1('transferFeeText', {
    fee: toCurrencyFormat(fee),
    total: toCurrencyFormat(amount + fee),
  });

function runLegRules(check: () => void): LegRuleResult {
  try {
    check();
    return { allow: true };
  } catch (error) {
    const rule = error instanceof TransferRuleError ? error : undefined;
    return {
      allow: false,
      reason: getMessageFromError(error),
      display: rule?.displayToUser ?? false,
      error: rule,
    };
  }
}
