/*
 * Sends one loan payment and holds the caller until its outcome is known. A press goes through
 * payLoan to toLoanPayment, which builds a transfer payment from the account to the loan and
 * replaces its send with one that also waits. After the money is sent, a card payment is polled
 * until the bank decides, then the loan list is polled for a lower balance. A refusal or a lost
 * reply leaves send as a thrown error, while a loan that is slow to change does not. The store is
 * read afresh on the way, so the hook needs the store itself and not a selected value.
 */
import { useState } from 'react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { delay } from '@/core/time/delay';
import { bankingPocketsApi } from '@/domain/banking/bankingPocketsApi';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { getPosLoanBalanceWithAccruedInterest } from '@/domain/loans/loanRules';
import { injectedCredtiBuilderOnboardingApi as posLoanApi } from '@/domain/loans/posLoanApi';
import { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { type Payment, RefusedPaymentError } from '@/domain/transfers/execution/createPaymentDesk';
import { LostReplyError } from '@/domain/transfers/execution/lostReplies';
import { requireLeft } from '@/domain/transfers/execution/requireOwed';
import type { Transfer } from '@/domain/transfers/execution/Transfer';
import type { Store } from '@/domain/transfers/execution/traces/PaymentKind';
import { toPayment } from '@/domain/transfers/execution/transferPayment';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '@/domain/transfers/recurringTransfers';
import { createUuid } from '@/platform/createUuid';
import { readAmountLeft } from './useLoanRepayment';
import type { PaidLoan } from './usePaidFeedback';
import './strings';

const logger = new EnhancedLogger({ namespace: 'Loan repayment', teamTag: 'LOANS' });

/** Pays a loan back once, and waits until that has ended one way or the other. */
export function usePayLoan() {
  const store = useAppStore();
  // React keeps the first result, so every press while this component stays mounted carries the
  // same key. A fresh key for each press would make a second try look like a new payment.
  const [idempotencyKey] = useState(createUuid);
  const [paid, setPaid] = useState<PaidLoan>();
  const { pay, isBusy, isMade } = usePaymentUnderWay({
    words: { name: 'paymentName', product: 'Loans' },
    logger,
    failure: 'Unable to complete Transfer command',
  });

  /** @param left Dollars that were left to pay when the customer pressed. */
  const payLoan = (payment: PaidLoan, left: number) =>
    pay(
      toLoanPayment(store, payment, {
        idempotencyKey,
        // Runs when the payment calls it, not when it is built, so it compares the amount left in
        // the store at that moment with the amount seen at the press.
        check: () => requireLeft(readAmountLeft(store, payment.loan), left),
      }),
      () => setPaid(payment),
    );
  // Stays busy also in the gap where the payment counts as made but paid has not been set, so the
  // form does not become usable again in between.
  return { pay: payLoan, isBusy: isBusy || (isMade && !paid), paid };
}

function toLoanPayment(
  store: Store,
  { loan, amount, account }: PaidLoan,
  way: Pick<Transfer, 'idempotencyKey' | 'check'>,
): Payment {
  const payment = toPayment(store.dispatch, {
    fromAccount: account,
    toAccount: new PocketTransferAccount(loan),
    amount,
    recurringTransfer: DEFAULT_RECURRING_TRANSFER_STATE,
    ...way,
    loanBalance: getPosLoanBalanceWithAccruedInterest(loan),
  });
  return {
    ...payment,
    // Takes the place of the send that came with the spread above, and calls that one first with
    // the same key. Its order matters: the card must be decided before a lower loan balance is
    // worth waiting for.
    async send(key) {
      const reply = await payment.send(key);
      const cardPaymentId = readMember(reply, 'debit_card_payment_id');
      // Only a reply with a text id belongs to a debit card payment; others skip this wait. An
      // error thrown here ends send before the loan is read.
      if (typeof cardPaymentId === 'string') await awaitCard(store, cardPaymentId);
      // Between banks money takes days, so that the loan may not show it yet.
      await awaitLoan(store, loan, account.isLinkedAccount ? 3 : 5);
    },
  };
}

const BETWEEN_READS_MS = 1000;
/**
 * Each read must reach the server, since a cached answer would repeat the same status or balance
 * until the reads run out. Without a subscription the polling keeps no cache entry alive.
 */
const anew = { subscribe: false, forceRefetch: true };

/** A card's bank decides within seconds. One that takes longer leaves the payment in doubt. */
const MOST_CARD_READS = 60;

async function awaitCard({ dispatch, getState }: Store, paymentId: string): Promise<void> {
  const { initiate } = posLoanApi.endpoints.getCardLoanPaymentStatus;
  const payment = { userId: selectUserId(getState()), paymentId };
  // With 60 reads and a pause of 1000 ms after each undecided one, this gives up after at least a
  // minute, plus the time of the reads.
  for (let reads = 0; reads < MOST_CARD_READS; reads += 1) {
    const { data } = await dispatch(initiate(payment, anew));
    // A failed read leaves data undefined, matches no case and simply uses up one of the reads, as
    // does a status not listed here.
    switch (data?.status) {
      case 'COMPLETED':
        return;
      case 'FAILED':
        throw refusal('loanCardFailedHeader', 'loanCardFailedSubheader');
      case 'NETWORK_DECLINE':
        throw refusal(
          'debitCardDeclinedHeader',
          'debitCardDeclinedSubheader',
          'debitCardDeclinedButton',
        );
      case 'UNKNOWN':
        throw new LostReplyError();
    }
    await delay(BETWEEN_READS_MS);
  }
  throw new LostReplyError();
}

const refusal = (header: string, subheader: string, button = 'ok') =>
  new RefusedPaymentError({
    headerText: templateTs1(header),
    subheaderText: templateTs1(subheader),
    buttonText: templateTs1(button),
  });

/** Waits until the loan shows what was paid, if it does so soon: the money has moved either way. */
async function awaitLoan({ dispatch, getState }: Store, before: LoanPocket, mostReads: number) {
  const { initiate } = bankingPocketsApi.endpoints.getLoanPockets;
  const owed = getPosLoanBalanceWithAccruedInterest(before);
  for (let reads = 0; reads < mostReads; reads += 1) {
    const { data } = await dispatch(initiate({ userId: selectUserId(getState()) }, anew));
    const now = data?.find(({ pocket_id }) => pocket_id === before.pocket_id);
    // A failed read proves nothing, so it waits on. In a list that did arrive, a loan that is gone
    // counts as paid, and otherwise the balance must be strictly lower: with 120 owed before, 120
    // waits and 95 returns.
    if (data && (!now || getPosLoanBalanceWithAccruedInterest(now) < owed)) return;
    await delay(BETWEEN_READS_MS);
  }
}
