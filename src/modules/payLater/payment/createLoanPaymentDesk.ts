import { dollarsToPennies } from '@/core/format/currency';
import type { AppStore } from '@/core/store/createStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterPaymentMethod, SettlementOption } from '@/domain/payLater/endpoints';
import { injectedPayLaterHaldenApi, refreshLoan } from '@/domain/payLater/loanPaymentsApi';
import type { PayLaterLoanKey } from '@/domain/payLater/payLaterApi';
import { createPaymentDesk } from '@/domain/transfers/execution/createPaymentDesk';
import { LostReplyError } from '@/domain/transfers/execution/lostReplies';
import { LoanPaymentRefusedError } from './LoanPaymentRefusedError';
import './strings';

type LoanPayment = {
  loan: PayLaterLoanKey;
  /** What was bought, by which customers tell their loans apart. */
  purchase: string;
  option: SettlementOption;
  method: PayLaterPaymentMethod;
};

const { makeLoanPayment } = injectedPayLaterHaldenApi.endpoints;

/** Makes the payments of one visit to the sheet, each of them once however often it is tried. */
export function createLoanPaymentDesk(store: Pick<AppStore, 'dispatch' | 'getState'>) {
  let pay = createPaymentDesk(store);

  async function send({ loan, option, method }: LoanPayment, idempotency_key: string) {
    const { settlement_option_id } = option;
    const order = { ...loan, payment_method: method, settlement_option_id, idempotency_key };
    const reply = await store.dispatch(makeLoanPayment.initiate(order, { track: false })).unwrap();
    if (reply.status === 'SUCCESS') return;
    if (reply.status === 'FAILED') {
      throw new LoanPaymentRefusedError(reply.reason_title, reply.reason_text);
    }
    // The lender may still be at it. Asked again under the key, it tells.
    throw new LostReplyError();
  }

  return async (payment: LoanPayment, onReplyLost: () => void) => {
    const { loan, purchase, option } = payment;
    const { accountId: loansAccountId, loanId } = loan;
    const cents = dollarsToPennies(option.amount);
    try {
      await pay({
        // Another card after a lost reply must not make it a second payment.
        name: JSON.stringify(['loan', loansAccountId, loanId, cents]),
        amount: option.amount,
        payee: templateTs1('loanPayPayee', { purchase }),
        trail: { type: 'loan-payment', loansAccountId, loanId, cents },
        send: (key) => send(payment, key),
        onReplyLost,
      });
    } catch (error) {
      // A refusal answers its key for good, so that another card needs a new one.
      if (error instanceof LoanPaymentRefusedError) pay = createPaymentDesk(store);
      else refreshLoan(store.dispatch, loan);
      throw error;
    }
  };
}
