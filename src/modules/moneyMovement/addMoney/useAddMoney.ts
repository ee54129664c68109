import { useState } from 'react';
import { showErrorModal } from '@/core/app/appSlice';
import { useAppDispatch } from '@/core/store/hooks';
import type { MobilePayPaymentData } from '@/domain/banking/commands/transferCommandTypes';
import { LostReplyError } from '@/domain/transfers/execution/lostReplies';
import { TransferStage } from '@/domain/transfers/execution/TransferStage';
import { useTransferMutation } from '@/domain/transfers/execution/useTransferMutation';
import { isDebitAFTPartialAuthError } from '@/domain/transfers/rules/transferErrors';
import { explainCardCheck } from '../checkout3ds/explainCardCheck';
import { useCardCheck } from '../checkout3ds/useCardCheck';
import { type AddMoneyOptions, useAddMoneyStage } from './useAddMoneyStage';
import { usePartialDebitDialog } from './usePartialDebitDialog';

/** Brings the money in, by way of the card's bank where that has something to ask or allows less. */
export function useAddMoney(options: AddMoneyOptions) {
  const { transfer, rules, product, closeSheet } = options;
  const dispatch = useAppDispatch();
  const { executeTransfer } = useTransferMutation();
  const confirmWithBank = useCardCheck();
  const progress = useAddMoneyStage(options);
  const { stage, setStage, complete } = progress;
  const partial = usePartialDebitDialog(options, progress);
  const [isChecking, setIsChecking] = useState(false);

  // The sheet can still be pressed while it closes after a success.
  const isUnderWay = stage !== TransferStage.Initial && stage !== TransferStage.Failed;

  /** Tells whether the back end has answered, with yes or no. */
  async function confirm(mobilePayPaymentData?: MobilePayPaymentData): Promise<boolean> {
    if (isUnderWay) return false;
    if (!transfer || !rules.allow) {
      closeSheet();
      if (transfer) progress.refuse();
      else progress.startAnew();
      return false;
    }
    setStage(TransferStage.Processing);
    setIsChecking(false);
    let isAnswered = true;
    await executeTransfer({
      ...transfer,
      mobilePayPaymentData,
      onReplyLost: () => setIsChecking(true),
      onSuccess: (transferType) => complete(transfer, transferType),
      async onDebitPending(url) {
        closeSheet();
        setStage(TransferStage.Pending);
        const ending = await confirmWithBank(transfer, url);
        if (ending === 'added') return complete(transfer, 'debit-card-to-pocket');
        setStage(TransferStage.Initial);
        dispatch(showErrorModal(explainCardCheck(ending, product)));
      },
      onError(error) {
        isAnswered = !(error instanceof LostReplyError);
        closeSheet();
        progress.fail(transfer, error);
        if (!isDebitAFTPartialAuthError(error)) return;
        const { amount, debit_card_funding_id: debitCardFundingId } = error.data;
        partial.askAbout({ amount, debitCardFundingId });
      },
    });
    return isAnswered;
  }

  return { isUnderWay, isChecking, confirm, partialDebit: partial.dialog };
}
