import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useImperativeAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { readNow } from '@/core/api/baseQuery/commands';
import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { findPocket } from '@/domain/banking/pockets/pocketRules';
import { creditBuilderPocketsApi } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { usePaymentsByHand } from '@/domain/creditBuilder/usePaymentsByHand';
import {
  PocketTransferAccount,
  type TransferAccount,
} from '@/domain/transfers/accounts/TransferAccount';
import { isExternalToPocketTransfer } from '@/domain/transfers/accounts/transferTypes';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import { requireLeft } from '@/domain/transfers/execution/requireOwed';
import { useCardCheck } from '@/domain/transfers/progress/useCardCheck';
import { useTransferProgress } from '@/domain/transfers/progress/useTransferProgress';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '@/domain/transfers/recurringTransfers';
import { createUuid } from '@/platform/createUuid';
import { getRest, measureLeft } from './amountOptions';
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
  const store = useAppStore();
  const { navigate } = useNavigation();
  const { closeCreditBuilderRepaymentSheet } = useCreditBuilderRepaymentSheet();
  const { query, payments } = usePaymentsByHand(pocket?.pocket_id);
  const left = measureLeft(pocket);
  const isLast = (amount: number) => pocket !== undefined && amount === getRest(pocket);
  const [idempotencyKey] = useState(createUuid);
  const { send, isSending, isChecking } = useTransferProgress({
    closeSheet: closeCreditBuilderRepaymentSheet,
    onMoved: ({ amount }, transferType) =>
      navigate('CreditBuilderPaymentSuccess', {
        // Where that isn't known, nothing special is said, nor after the last one: no other follows.
        isFirstPayment: query.data !== undefined && payments.length === 0 && !isLast(amount),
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
  const busyText = isChecking ? 'paymentCheckingText' : 'paymentSendingText';
  const announce = useImperativeAccessibilityAnnouncement();
  // To the eye the button is busy.
  useEffect(() => {
    if (isSending) announce(templateTs1(busyText, { name: templateTs1('paymentName') }));
  }, [announce, busyText, isSending]);

  /** The account also takes payments ahead, so it would take a month's that was paid on another device once more. */
  function requireUnchanged(pocketId: string) {
    const pocketIds = selectCreditBuilderIds(store.getState()) ?? '';
    const { getCreditBuilderPockets } = creditBuilderPocketsApi.endpoints;
    const reading = readNow(store, getCreditBuilderPockets, { pocketIds });
    return requireLeft(
      reading.then((pockets) => measureLeft(findPocket(pockets, pocketId))),
      left,
    );
  }

  const pay = ({ account, amount }: Payment) => {
    if (!pocket) return;
    void send({
      fromAccount: account,
      toAccount: new PocketTransferAccount(pocket),
      amount,
      recurringTransfer: DEFAULT_RECURRING_TRANSFER_STATE,
      idempotencyKey,
      check: () => requireUnchanged(pocket.pocket_id),
    });
  };
  return { pay, isBusy: isSending };
}
