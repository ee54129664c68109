/*
 * Runs the question that follows when a card's bank approves only part of an amount. `askAbout`
 * keeps the approved part and moves the shared stage to PartialAFT, which makes the dialog
 * visible. Accepting captures the part; declining releases it, resets the stage and then runs the
 * caller's `openSheet` or `clearAmount`.
 */
import { TransferStage } from '@/domain/transfers/execution/TransferStage';
import type { AddMoneyOptions, useAddMoneyStage } from './useAddMoneyStage';
import { type PartialAuthorization, usePartialDebit } from './usePartialDebit';

/** Asks whether to take the part that the card's bank allows, and does as the customer says. */
export function usePartialDebitDialog(
  { transfer, rules, openSheet, clearAmount }: AddMoneyOptions,
  { stage, setStage, complete, refuse, fail, startAnew }: ReturnType<typeof useAddMoneyStage>,
) {
  const { part, keep, forget, capture, release } = usePartialDebit();

  async function accept() {
    // An amount of 0 counts as missing here, just like an absent one.
    if (!part?.debitCardFundingId || !part.amount || !transfer) return startAnew();
    if (!rules.allow) return refuse();
    setStage(TransferStage.PartialAFTProcessing);
    // Success and failure are reported with the part's amount, while `capture` gets the original
    // transfer: with $40 allowed out of $100, `complete` receives 40.
    const partOfIt = { ...transfer, amount: part.amount };
    try {
      if (await capture(part, transfer)) complete(partOfIt, 'debit-card-to-pocket');
    } catch (error) {
      forget();
      fail(partOfIt, error);
    }
  }

  /** Gives the part back. */
  function decline(goOn: () => void) {
    if (!part?.debitCardFundingId) return startAnew();
    release(part);
    setStage(TransferStage.Initial);
    goOn();
  }

  return {
    askAbout(allowed: PartialAuthorization) {
      keep(allowed);
      setStage(TransferStage.PartialAFT);
    },
    dialog: {
      isVisible: stage === TransferStage.PartialAFT || stage === TransferStage.PartialAFTProcessing,
      loading: stage === TransferStage.PartialAFTProcessing,
      amount: part?.amount ?? 0,
      onSubmit: () => void accept(),
      onClosePress: () => decline(openSheet),
      onEnterAmountPress: () => decline(clearAmount),
    },
  };
}
