import { useState } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { showErrorModal } from '@/core/app/appSlice';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { MobilePayPaymentData } from '@/modules/banking/commands/transferCommandTypes';
import type { TransferType } from '@/modules/banking/transferAccounts/transferTypes';
import { explainCardCheck } from '../checkout3ds/explainCardCheck';
import { useCardCheck } from '../checkout3ds/useCardCheck';
import { logTransferFailure } from '../execution/logTransferFailure';
import { LostReplyError } from '../execution/lostReplies';
import type { Transfer } from '../execution/Transfer';
import { TransferStage } from '../execution/TransferStage';
import { useTransferMutation } from '../execution/useTransferMutation';
import type { TransferRuleResult } from '../rules/runRules';
import { isDebitAFTPartialAuthError } from '../rules/transferErrors';
import { explainAddMoneyError } from './explainAddMoneyError';
import './strings';
import { usePartialDebit } from './usePartialDebit';

const logger = new EnhancedLogger({ namespace: 'Add Money', teamTag: 'MONEY' });

type Options = {
  /** Without both accounts there is none. */
  transfer?: Transfer;
  rules: TransferRuleResult;
  product: ProductName;
  openSheet: () => void;
  closeSheet: () => void;
  clearAmount: () => void;
  onAdded: (transfer: Transfer, transferType: TransferType) => void;
};

/** Brings the money in, by way of the card's bank where that has something to ask or allows less. */
export function useAddMoney(options: Options) {
  const { transfer, rules, product, openSheet, closeSheet, onAdded } = options;
  const dispatch = useAppDispatch();
  const { executeTransfer } = useTransferMutation();
  const confirmWithBank = useCardCheck();
  const partial = usePartialDebit();
  const [stage, setStage] = useState<TransferStage>(TransferStage.Initial);
  const [isChecking, setIsChecking] = useState(false);

  function complete(added: Transfer, transferType: TransferType) {
    setStage(TransferStage.Completed);
    closeSheet();
    onAdded(added, transferType);
  }

  function refuse(allowed: TransferRuleResult): boolean {
    if (allowed.allow) return false;
    dispatch(
      showErrorModal({
        headerText: templateTs1('addMoneyRefusedHeader'),
        subheaderText: allowed.display ? allowed.reason : templateTs1('addMoneyRefusedSubHeader'),
        product,
      }),
    );
    return true;
  }

  function fail(failed: Transfer, error: unknown) {
    setStage(TransferStage.Failed);
    logTransferFailure(failed, error, { logger });
  }

  // The sheet can still be pressed while it closes after a success.
  const isUnderWay = stage !== TransferStage.Initial && stage !== TransferStage.Failed;

  /** Tells whether the back end has answered, with yes or no. */
  async function confirm(mobilePayPaymentData?: MobilePayPaymentData): Promise<boolean> {
    if (isUnderWay) return false;
    if (!transfer) {
      closeSheet();
      dispatch(showErrorModal());
      return false;
    }
    if (!rules.allow) closeSheet();
    if (refuse(rules)) return false;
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
        fail(transfer, error);
        if (!isDebitAFTPartialAuthError(error)) {
          dispatch(showErrorModal(explainAddMoneyError(error, product)));
          return;
        }
        const { amount, debit_card_funding_id: debitCardFundingId } = error.data;
        partial.keep({ amount, debitCardFundingId });
        setStage(TransferStage.PartialAFT);
      },
    });
    return isAnswered;
  }

  function startAnew() {
    setStage(TransferStage.Initial);
    dispatch(showErrorModal());
  }

  async function acceptPart() {
    const { part } = partial;
    if (!part?.debitCardFundingId || !part.amount || !transfer) return startAnew();
    if (refuse(rules)) return;
    setStage(TransferStage.PartialAFTProcessing);
    const partOfIt = { ...transfer, amount: part.amount };
    try {
      if (await partial.capture(part, transfer)) complete(partOfIt, 'debit-card-to-pocket');
    } catch (error) {
      fail(partOfIt, error);
      partial.forget();
      dispatch(showErrorModal(explainAddMoneyError(error, product)));
    }
  }

  /** Gives the part back. */
  function declinePart(goOn: () => void) {
    if (!partial.part?.debitCardFundingId) return startAnew();
    partial.release(partial.part);
    setStage(TransferStage.Initial);
    goOn();
  }

  return {
    isUnderWay,
    isChecking,
    confirm,
    partialDebit: {
      isVisible: stage === TransferStage.PartialAFT || stage === TransferStage.PartialAFTProcessing,
      loading: stage === TransferStage.PartialAFTProcessing,
      amount: partial.part?.amount ?? 0,
      onSubmit: () => void acceptPart(),
      onClosePress: () => declinePart(openSheet),
      onEnterAmountPress: () => declinePart(options.clearAmount),
    },
  };
}
