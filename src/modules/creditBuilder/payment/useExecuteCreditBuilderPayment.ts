import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { usePaymentsByHand } from '@/domain/creditBuilder/usePaymentsByHand';
import {
  PocketTransferAccount,
  type TransferAccount,
} from '@/domain/transfers/accounts/TransferAccount';
import { isExternalToPocketTransfer } from '@/domain/transfers/accounts/transferTypes';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import { useCardCheck } from '@/domain/transfers/progress/useCardCheck';
import { useTransferProgress } from '@/domain/transfers/progress/useTransferProgress';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '@/domain/transfers/recurringTransfers';
import { createUuid } from '@/platform/createUuid';
import { useCreditBuilderRepaymentSheet } from './useCreditBuilderRepayment';

const logger = new EnhancedLogger({
  namespace: 'useExecuteCreditBuilderPayment',
  teamTag: 'LOANS',
});

/** Dollars go from the account to the credit builder. */
type Payment = { account: TransferAccount; amount: number };

export type CreditBuilderPaymentControl = ReturnType<typeof useExecuteCreditBuilderPayment>;

/**
 * Pays the credit builder once, and hands on to what says that it's done. It belongs to the screen below
 * the sheet: a card's bank may have something to ask after the sheet has closed.
 */
export function useExecuteCreditBuilderPayment(
  pocket?: CreditBuilderPocket,
  hostScreen: 'HomeTab' | 'CreditBuilder' = 'CreditBuilder',
) {
  const { navigate } = useNavigation();
  const { closeCreditBuilderRepaymentSheet } = useCreditBuilderRepaymentSheet();
  const { query, payments } = usePaymentsByHand(pocket?.pocket_id);
  const left = pocket?.credit_builder_payment_summary?.remaining_amount ?? 0;
  const [idempotencyKey] = useState(createUuid);
  const { send, isSending } = useTransferProgress({
    closeSheet: closeCreditBuilderRepaymentSheet,
    onMoved: ({ amount }, transferType) =>
      navigate('CreditBuilderPaymentSuccess', {
        // Where that isn't known, nothing special is said, nor after the last one: no other follows.
        isFirstPayment: query.data !== undefined && payments.length === 0 && amount < left,
        isOnItsWay: isExternalToPocketTransfer(transferType),
        hostScreen,
      }),
    // The money is there only once the card's bank has heard from the customer.
    card: { confirmWithBank: useCardCheck() },
    product: 'CreditBuilder',
    explainError: (error) =>
      explainTransferError(error, { name: 'paymentName', product: 'CreditBuilder' }),
    logger,
    logsRecurrence: true,
  });
  const pay = ({ account, amount }: Payment) => {
    if (!pocket) return;
    void send({
      fromAccount: account,
      toAccount: new PocketTransferAccount(pocket),
      amount,
      recurringTransfer: DEFAULT_RECURRING_TRANSFER_STATE,
      idempotencyKey,
    });
  };
  return { pay, isBusy: isSending };
}
