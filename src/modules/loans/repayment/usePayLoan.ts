import { useState } from 'react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { invalidateTags } from '@/core/api/invalidateTags';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetLoanPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import type { CardLoanPaymentStatus, LoanPocket } from '@/domain/loans/endpoints';
import { getPosLoanBalanceWithAccruedInterest } from '@/domain/loans/loanRules';
import { useGetCardLoanPaymentStatusQuery } from '@/domain/loans/posLoanApi';
import { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { createTransferDesk } from '@/domain/transfers/execution/createTransferDesk';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '@/domain/transfers/recurringTransfers';
import { createUuid } from '@/platform/createUuid';
import { CardLoanPaymentError, explainLoanPayment } from './explainLoanPayment';
import type { PaidLoan } from './usePaidFeedback';
import './strings';

const logger = new EnhancedLogger({ namespace: 'Loan repayment', teamTag: 'LOANS' });

/** A card's bank decides within seconds; one that takes longer leaves the payment in doubt. */
const CARD_POLLS = 20;
const LOAN_POLLS = 5;
/** Between banks money takes days, so that the loan may not show it yet. */
const BANK_POLLS = 3;
const POLLING_INTERVAL_MS = 1000;

/** Pays a loan back once, and waits until that has ended one way or the other. */
export function usePayLoan() {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const [{ transferOnce }] = useState(() => createTransferDesk(store));
  const [idempotencyKey] = useState(createUuid);
  const awaitCard = useAwaitCard();
  const awaitLoan = useAwaitLoan(LOAN_POLLS);
  const awaitLoanPaidByBank = useAwaitLoan(BANK_POLLS);
  const { make, isBusy, isMade } = usePaymentUnderWay({
    sendingText: templateTs1('loanRepaymentSending'),
    checkingText: templateTs1('loanRepaymentChecking'),
    explain: explainLoanPayment,
    logger,
    failure: 'Unable to complete Transfer command',
  });

  const [paid, setPaid] = useState<PaidLoan>();

  const pay = (payment: PaidLoan) =>
    make(async (onReplyLost) => {
      const { loan, amount, account: fromAccount } = payment;
      const loanBalance = getPosLoanBalanceWithAccruedInterest(loan);
      const { reply } = await transferOnce(
        {
          fromAccount,
          toAccount: new PocketTransferAccount(loan),
          amount,
          recurringTransfer: DEFAULT_RECURRING_TRANSFER_STATE,
          idempotencyKey,
          loanBalance,
        },
        onReplyLost,
      );
      const paymentId = readMember(reply, 'debit_card_payment_id');
      if (typeof paymentId === 'string') {
        const status = await awaitCard({ userId, paymentId });
        if (status !== 'COMPLETED') {
          // The customer may be asked to look for the payment in the loan's activity.
          invalidateTags(dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
          throw new CardLoanPaymentError(status);
        }
      }
      await (fromAccount.isLinkedAccount ? awaitLoanPaidByBank : awaitLoan)(userId, loan);
      invalidateTags(dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
      setPaid(payment);
    });
  return { pay, isBusy, paid: isMade ? paid : undefined };
}

const FINAL: CardLoanPaymentStatus[] = ['COMPLETED', 'FAILED', 'NETWORK_DECLINE', 'UNKNOWN'];
const isFinal = ({ status }: { status: CardLoanPaymentStatus }) => FINAL.includes(status);

/** Gives a function that waits for what the card's bank decides. */
function useAwaitCard() {
  const [poll] = usePromisifiedPolling({
    query: useGetCardLoanPaymentStatusQuery,
    pollingInterval: POLLING_INTERVAL_MS,
    pollingMaxIteration: CARD_POLLS,
    continuePollingIfError: true,
  });
  return (payment: { userId: string; paymentId: string }): Promise<CardLoanPaymentStatus> =>
    poll(payment, isFinal).then(
      ({ status }) => status,
      () => 'UNKNOWN',
    );
}

/** Gives a function that waits until the loan shows what was paid, if it does so soon. */
function useAwaitLoan(pollingMaxIteration: number) {
  const [poll] = usePromisifiedPolling({
    query: useGetLoanPocketsQuery,
    pollingInterval: POLLING_INTERVAL_MS,
    pollingMaxIteration,
    maxLimitReachedReturnsLatestData: true,
  });
  return (userId: string, before: LoanPocket) => {
    const owed = getPosLoanBalanceWithAccruedInterest(before);
    const isPaid = (loans: LoanPocket[]) => {
      const now = loans.find(({ pocket_id }) => pocket_id === before.pocket_id);
      return !now || getPosLoanBalanceWithAccruedInterest(now) < owed;
    };
    // The money has moved, whether or not the loan can be read again.
    return poll({ userId }, isPaid).catch(() => undefined);
  };
}
