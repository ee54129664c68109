import { useState } from 'react';
import { showErrorModal } from '@/core/app/appSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TRANSFER_FREQUENCY } from '@/domain/banking/commands/transferFrequency';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import { logTransferFailure } from '@/domain/transfers/execution/logTransferFailure';
import '@/domain/transfers/execution/strings';
import type { Transfer } from '@/domain/transfers/execution/Transfer';
import { TransferStage } from '@/domain/transfers/execution/TransferStage';
import { useTransferMutation } from '@/domain/transfers/execution/useTransferMutation';
import type { TransferRuleResult } from '@/domain/transfers/rules/runRules';
import { isDebitOCTSmsStepUpError } from '@/domain/transfers/rules/transferErrors';
import type { HeldPush } from './stepUp/heldPushes';

type Options = {
  /** Without both accounts there is none. */
  transfer?: Transfer;
  rules: TransferRuleResult;
  closeSheet: () => void;
  onMoved: (transfer: Transfer, transferType: TransferType) => void;
};

/** Sends the money, by way of a code from a text message where the back end asks for one. */
export function useTransferMoney({ transfer, rules, closeSheet, onMoved }: Options) {
  const dispatch = useAppDispatch();
  const { executeTransfer } = useTransferMutation();
  const [stage, setStage] = useState<TransferStage>(TransferStage.Initial);
  const [isChecking, setIsChecking] = useState(false);
  const [heldPush, setHeldPush] = useState<HeldPush>();

  // The sheet can still be pressed while it closes.
  const isUnderWay =
    stage === TransferStage.Processing ||
    stage === TransferStage.Completed ||
    heldPush !== undefined;

  function complete(moved: Transfer, transferType: TransferType) {
    setStage(TransferStage.Completed);
    closeSheet();
    onMoved(moved, transferType);
  }

  function confirm() {
    if (isUnderWay) return;
    if (!transfer) {
      closeSheet();
      dispatch(showErrorModal());
      return;
    }
    // It is paid out of a paycheck that hasn't come yet.
    const waitsForPay =
      transfer.recurringTransfer.frequency === TRANSFER_FREQUENCY.UponDirectDeposit;
    if (!waitsForPay && !rules.allow) {
      closeSheet();
      dispatch(
        showErrorModal({
          headerText: templateTs1('transferNotMadeErrorHeader'),
          subheaderText: rules.display ? rules.reason : undefined,
          product: 'Cash',
        }),
      );
      return;
    }
    setStage(TransferStage.Processing);
    setIsChecking(false);
    void executeTransfer({
      ...transfer,
      onReplyLost: () => setIsChecking(true),
      onSuccess: (transferType) => complete(transfer, transferType),
      onError(error) {
        closeSheet();
        setStage(TransferStage.Failed);
        logTransferFailure(transfer, error);
        if (isDebitOCTSmsStepUpError(error)) {
          setHeldPush({ id: error.data.debit_oct_out_id, transfer });
        } else {
          dispatch(showErrorModal(explainTransferError(error)));
        }
      },
    });
  }

  function endStepUp(isSent: boolean) {
    setHeldPush(undefined);
    if (isSent && heldPush) complete(heldPush.transfer, 'pocket-to-debit-card');
  }

  return { isUnderWay, isChecking, confirm, stepUp: { push: heldPush, onEnd: endStepUp } };
}
