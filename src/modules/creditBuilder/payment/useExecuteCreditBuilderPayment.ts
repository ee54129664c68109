import { useState } from 'react';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { isExternalToPocketTransfer } from '@/domain/transfers/accounts/transferTypes';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import type { Transfer } from '@/domain/transfers/execution/Transfer';
import { useCardCheck } from '@/domain/transfers/progress/useCardCheck';
import { useTransferProgress } from '@/domain/transfers/progress/useTransferProgress';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '@/domain/transfers/recurringTransfers';
import { useTransferRules } from '@/domain/transfers/rules/useTransferRules';
import { createUuid } from '@/platform/createUuid';
import { useCreditBuilderRepaymentSheetContext } from './RepaymentSheetContext';
import { useCreditBuilderRepaymentSheet } from './useCreditBuilderRepayment';

const logger = new EnhancedLogger({
  namespace: 'useExecuteCreditBuilderPayment',
  teamTag: 'LOANS',
});

/** Pays the credit builder once, as chosen in the sheet, and hands on to what says that it's done. */
export function useExecuteCreditBuilderPayment() {
  const sheet = useCreditBuilderRepaymentSheetContext();
  const { pocket, account, amountToPay = 0, isFirstPayment, parentNavigation } = sheet;
  const { closeCreditBuilderRepaymentSheet } = useCreditBuilderRepaymentSheet();
  const [idempotencyKey] = useState(createUuid);
  const transfer: Transfer | undefined =
    pocket && account && amountToPay > 0
      ? {
          fromAccount: account,
          toAccount: new PocketTransferAccount(pocket),
          amount: amountToPay,
          recurringTransfer: DEFAULT_RECURRING_TRANSFER_STATE,
          idempotencyKey,
        }
      : undefined;
  const rules = useTransferRules({
    fromAccount: account,
    toAccount: transfer?.toAccount,
    transferAmount: amountToPay,
    recurringTransferState: DEFAULT_RECURRING_TRANSFER_STATE,
  });
  const { confirm, isUnderWay } = useTransferProgress({
    transfer,
    rules,
    closeSheet: closeCreditBuilderRepaymentSheet,
    onMoved: (_, transferType) =>
      parentNavigation.navigate('CreditBuilderPaymentSuccess', {
        isFirstPayment,
        isOnItsWay: isExternalToPocketTransfer(transferType),
        hostScreen: 'CreditBuilder',
      }),
    // The money is there only once the card's bank has heard from the customer.
    card: { confirmWithBank: useCardCheck() },
    product: 'CreditBuilder',
    explainError: (error) =>
      explainTransferError(error, { name: 'paymentName', product: 'CreditBuilder' }),
    logger,
    logsRecurrence: true,
  });
  return {
    pay: () => void confirm(),
    canPay: transfer !== undefined && rules.allow,
    isBusy: isUnderWay,
    /** Why the account can't pay so much. */
    refusal: transfer && !rules.allow && rules.display ? rules.reason : undefined,
  };
}
