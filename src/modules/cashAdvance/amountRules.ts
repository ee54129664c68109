import { sumDollars, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isPocketAccount } from '@/domain/transfers/accounts/accountKinds';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { isAbove } from '@/domain/transfers/rules/limits';
import {
  runRules,
  TransferRuleError,
  type TransferRuleErrorType,
} from '@/domain/transfers/rules/runRules';
import './strings';

// Amounts are dollars.

type Request = { amount: number; minAmountAllowed: number; maxAmountAllowed: number };

/** Whether the customer may draw so much; both limits are still allowed. */
export const runRequestCashAdvanceAmountRules = (request: Request) =>
  runRules(() => {
    const { amount, minAmountAllowed, maxAmountAllowed } = request;
    const refuse = (type: TransferRuleErrorType) => {
      const limits = {
        minAmount: toCurrencyFormat(minAmountAllowed, false),
        maxAmount: toCurrencyFormat(maxAmountAllowed, false),
      };
      const text = templateTs1('cashAdvanceRequestAmountInvalidAmountErrorText', limits);
      throw new TransferRuleError(text, true, type);
    };
    if (isAbove(minAmountAllowed, amount)) refuse('MINIMUM_AMOUNT_NOT_MET');
    if (isAbove(amount, maxAmountAllowed)) refuse('LIMIT_REACHED');
  });

type Payment = {
  paymentAmount: number;
  sourceAccount?: TransferAccount;
  /** What is owed. */
  maxAmountAllowed: number;
};

/** Whether the pocket can pay so much back, and so much is owed. */
export const runCashAdvancePaymentAmountRules = (payment: Payment) =>
  runRules(() => {
    const { paymentAmount, sourceAccount, maxAmountAllowed } = payment;
    const refuse = (reason: string, type: TransferRuleErrorType) => {
      throw new TransferRuleError(reason, true, type);
    };
    if (!isPocketAccount(sourceAccount)) {
      refuse(
        templateTs1('cashAdvancePaymentInvalidTransferAccountTypeErrorText'),
        'INVALID_TRANSFER_ACCOUNT_TYPE',
      );
    }
    if (isAbove(paymentAmount, sourceAccount?.availableBalance)) {
      refuse(templateTs1('cashAdvancePaymentNotEnoughFundsErrorText'), 'INSUFFICIENT_BALANCE');
    }
    if (isAbove(paymentAmount, maxAmountAllowed)) {
      refuse(templateTs1('cashAdvancePaymentOverpayErrorText'), 'LIMIT_REACHED');
    }
  });

/** The most that can be paid back: neither more than is owed nor more than there is. */
export const getCashAdvancePaymentAmount = (owed: number, available: number): number =>
  Math.max(Math.min(owed, available), 0);

/** Below zero where the advance doesn't cover what the pocket is overdrawn by. */
export const calculateBalanceAfterCashAdvanceTransfer = (
  availableBalance: number,
  cashAdvanceAmount: number,
): number => sumDollars([availableBalance, cashAdvanceAmount]);
