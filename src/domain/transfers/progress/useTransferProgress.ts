import { useState } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { isNotSent } from '@/core/api/lostReply';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { MobilePayPaymentData } from '@/domain/banking/commands/bankingCommands';
import type { TransferAccount } from '../accounts/TransferAccount';
import type { TransferType } from '../accounts/transferTypes';
import { explainTransferError, type PaymentWords } from '../execution/explainTransferError';
import { LostReplyError } from '../execution/lostReplies';
import { type Transfer, TransferStage } from '../execution/Transfer';
import { refreshTouched } from '../execution/traces/lookForTraces';
import { isDebitAFTPartialAuthError, isDebitOCTSmsStepUpError } from '../execution/transferErrors';
import { trailOf } from '../execution/transferPayment';
import { useTransferMutation } from '../execution/useTransferMutation';
import { isRepeated } from '../recurringTransfers';
import type { TransferRuleResult } from '../rules/runRules';
import { explainRefusal } from '../texts/resultTexts';
import type { HeldPush } from './heldPushes';
import { type CardCheckEnding, explainCardCheck } from './useCardCheck';
import { usePartialDebit } from './usePartialDebit';

type Options = {
  /** What `confirm` sends, and a part is taken of. Without both accounts there is none. */
  transfer?: Transfer;
  /** Whether it may be sent. */
  rules?: TransferRuleResult;
  /** Closes what the transfer is confirmed on, before anything is told. */
  closeSheet?: () => void;
  /** What follows once the money has moved, or is on its way. */
  onMoved: (transfer: Transfer, transferType: TransferType) => void;
  /** Needed where cards are charged: their banks may have something to ask, or allow less. */
  card?: {
    /** Made by `useCardCheck`. */
    confirmWithBank: (transfer: Transfer, url: string) => Promise<CardCheckEnding>;
    /** `confirm` resolves only once the bank is done, so that no wallet opens again meanwhile. */
    holdsPress?: boolean;
    /** Where a customer goes on who declines the part that is allowed; without it, none is offered. */
    partOffer?: { openSheet?: () => void; clearAmount: () => void };
  };
  /** A push to a card may wait for a code; without this, it counts as refused. */
  asksForCode?: boolean;
  /** Gives the error modal its colour. */
  product?: ProductName;
  /** Stands above the reason where the rules refuse it: the key of a text. */
  refusedHeader?: string;
  explainError?: (error: unknown, words?: PaymentWords) => ErrorModalPayload;
  logger?: EnhancedLogger;
  /** What the log says of a failure. */
  failureText?: string;
  logsRecurrence?: boolean;
};

/** Carries a transfer from its confirmation to its end, and tells the customer how it ended. */
export function useTransferProgress(options: Options) {
  const {
    transfer,
    rules = { allow: true },
    closeSheet,
    onMoved,
    card,
    product = 'Cash',
    refusedHeader = 'transferNotMadeErrorHeader',
    explainError = explainTransferError,
    asksForCode,
  } = options;
  const store = useAppStore();
  const { dispatch, getState } = store;
  const { executeTransfer, isMutationLoading, settle } = useTransferMutation();
  const [stage, setStage] = useState<TransferStage>(TransferStage.Initial);
  const [isChecking, setIsChecking] = useState(false);
  const { part, keep, forget, capture, release } = usePartialDebit();
  const [heldPush, setHeldPush] = useState<HeldPush>();
  // The sheet can still be pressed while it closes after a success.
  const isUnderWay =
    heldPush !== undefined || (stage !== TransferStage.Initial && stage !== TransferStage.Failed);

  const tell = (words: ErrorModalPayload) => dispatch(showErrorModal({ ...words, product }));

  function complete(moved: Transfer, transferType: TransferType) {
    setStage(TransferStage.Completed);
    closeSheet?.();
    onMoved(moved, transferType);
  }

  /** A part may be allowed in part only, again; it then stays a part of the same `whole`. */
  function fail(failed: Transfer, error: unknown, whole = failed) {
    setStage(TransferStage.Failed);
    logFailure(failed, error, options);
    if (asksForCode && isDebitOCTSmsStepUpError(error)) {
      setHeldPush({ id: error.data.debit_oct_out_id, transfer: failed });
      return;
    }
    if (card && isDebitAFTPartialAuthError(error)) {
      const { amount, debit_card_funding_id: debitCardFundingId } = error.data;
      if (card.partOffer) {
        keep({ amount, debitCardFundingId, whole });
        return setStage(TransferStage.PartialAFT);
      }
      release({ debitCardFundingId });
    }
    const isPlan = isRepeated(failed.recurringTransfer);
    tell(explainError(error, isPlan ? { place: 'plansPlace' } : undefined));
  }

  /** Something that it takes is missing. */
  function startAnew() {
    setStage(TransferStage.Initial);
    dispatch(showErrorModal());
  }

  const refuse = () =>
    tell({
      headerText: templateTs1(refusedHeader),
      subheaderText: explainRefusal(rules, transfer?.fromAccount),
    });

  async function followUp(sent: Transfer, check: Promise<CardCheckEnding>) {
    const userId = selectUserId(getState());
    const ending = await check;
    // Whoever has signed in meanwhile has nothing to do with it.
    if (selectUserId(getState()) !== userId) return;
    const isMade = ending === 'added';
    if (ending === 'added') {
      refreshTouched(store, trailOf(sent));
      complete(sent, 'debit-card-to-pocket');
    } else {
      setStage(TransferStage.Initial);
      tell(explainCardCheck(ending));
    }
    if (isMade || ending === 'notMade') await settle(sent, { isMade });
  }

  /** Tells whether the back end has answered, with yes or no. */
  async function send(
    sent: Transfer,
    payment?: Pick<Transfer, 'mobilePayPaymentData'>,
  ): Promise<boolean> {
    let isAnswered = true;
    setStage(TransferStage.Processing);
    setIsChecking(false);
    await executeTransfer({
      ...sent,
      ...payment,
      onReplyLost: () => setIsChecking(true),
      onSuccess: (transferType) => complete(sent, transferType),
      onDebitPending:
        card &&
        ((url) => {
          closeSheet?.();
          setStage(TransferStage.Pending);
          const isOver = followUp(sent, card.confirmWithBank(sent, url));
          return card.holdsPress ? isOver : undefined;
        }),
      onError(error) {
        isAnswered = !(error instanceof LostReplyError || isNotSent(error));
        closeSheet?.();
        fail(sent, error);
      },
    });
    return isAnswered;
  }

  /** Sends the transfer on the screen, unless one is under way or the rules refuse it. */
  async function confirm(mobilePayPaymentData?: MobilePayPaymentData): Promise<boolean> {
    if (isUnderWay) return false;
    if (transfer && rules.allow) return send(transfer, { mobilePayPaymentData });
    closeSheet?.();
    if (transfer) refuse();
    else startAnew();
    return false;
  }

  async function takePart() {
    if (!part?.debitCardFundingId || !part.amount) return startAnew();
    if (!rules.allow) return refuse();
    setStage(TransferStage.PartialAFTProcessing);
    const partOfIt = { ...part.whole, amount: part.amount };
    try {
      if (await capture(part)) complete(partOfIt, 'debit-card-to-pocket');
    } catch (error) {
      if (isNotSent(error)) {
        setStage(TransferStage.PartialAFT);
        return void tell(explainError(error));
      }
      forget();
      fail(partOfIt, error, part.whole);
    }
  }

  function givePartBack(goOn?: () => void) {
    if (!part?.debitCardFundingId) return startAnew();
    release(part);
    setStage(TransferStage.Initial);
    goOn?.();
  }

  function endStepUp(isSent?: boolean) {
    setHeldPush(undefined);
    if (!heldPush) return;
    if (isSent) complete(heldPush.transfer, 'pocket-to-debit-card');
    if (isSent !== undefined) void settle(heldPush.transfer, { isMade: isSent });
  }

  return {
    stage,
    isUnderWay,
    isSending: isMutationLoading,
    /** The reply was lost, and the accounts are being looked at. */
    isChecking,
    confirm,
    /** For a screen that checks a transfer, and keeps off a second press, itself. */
    send,
    /** For `PartialDebitAuthModal`. */
    partialDebit: {
      isVisible: stage === TransferStage.PartialAFT || stage === TransferStage.PartialAFTProcessing,
      loading: stage === TransferStage.PartialAFTProcessing,
      amount: part?.amount ?? 0,
      onSubmit: () => void takePart(),
      onClosePress: () => givePartBack(card?.partOffer?.openSheet),
      onEnterAmountPress: () => givePartBack(card?.partOffer?.clearAmount),
    },
    /** For `CardPushStepUpModal`, while there is a push. */
    stepUp: { push: heldPush, onEnd: endStepUp },
  };
}

const transferLogger = new EnhancedLogger({ namespace: 'TRANSFER', teamTag: 'MONEY' });

function logFailure(
  { fromAccount, toAccount, amount, recurringTransfer }: Transfer,
  error: unknown,
  options: Pick<Options, 'logger' | 'failureText' | 'logsRecurrence'>,
) {
  const { logger = transferLogger, logsRecurrence } = options;
  const describe = ({ id, isPocketAccount }: TransferAccount) => ({
    id,
    is_pocket: isPocketAccount,
  });
  logger.error(options.failureText ?? 'Unable to complete Transfer command', {
    error,
    meta: {
      ...(logsRecurrence && { recurring_transfer_config: recurringTransfer }),
      from_account: describe(fromAccount),
      to_account: describe(toAccount),
      transfer_amount: amount,
    },
  });
}
