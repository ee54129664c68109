import type { AppDispatch } from '@/core/store/createStore';
import { delay } from '@/core/time/delay';
import type {
  LoansOverview,
  PayLaterLoan,
  PayLaterLoanWithSchedule,
  PayLaterPaymentMethod,
} from './endpoints';
import { injectedPayLaterHaldenApi } from './loanPaymentsApi';
import { type PayLaterAccount, type PayLaterLoanKey, payLaterApi } from './payLaterApi';

// What testers without a pay-later account see. Only `samples.ts` loads this file.

/** As long as a back end takes, so that loading can be seen too. */
const ANSWER_MS = 2000;

const FAKE_LOAN_DETAILS_WITH_SCHEDULE: PayLaterLoanWithSchedule = {
  loan_id: 'loan.1234',
  account_id: '',
  partner_loan_id: 'VL-1234',
  loan_name: 'Sample bicycle',
  state: 'NORMAL',
  is_rolled_over: false,
  due_amount: 52.5,
  due_date: '2030-04-15',
  purchase_total: 315,
  remaining_balance: 210,
  progress_percentage: 33,
  apr: 14.99,
  number_of_payments: 6,
  order_reference: 'GRV-1234',
  loan_created_at: '2030-01-15T12:00:00.000Z',
  actions: ['REPORT_RETURN', 'DISPUTE'],
  autopay_enabled: false,
  schedule: ['02', '03', '04', '05', '06', '07'].map((month, index) => ({
    item_id: `payment.${index + 1}`,
    status: index < 2 ? 'SETTLEMENT_CONFIRMED' : 'UPCOMING_PAYMENT',
    date: `2030-${month}-15`,
    amount: 52.5,
  })),
};

/** One of each kind that lists tell apart. */
const FAKE_LOANS_OVERVIEW = (
  [
    ['loan.1234', 'Sample bicycle', {}],
    ['loan.2345', 'Sample sofa', { state: 'DELINQUENT', days_past_due: 5 }],
    ['loan.3456', 'Sample tent', { state: 'PENDING' }],
    ['loan.4567', 'Sample oven', { state: 'PAUSED', pause_reason: 'OTHER' }],
    ['loan.5678', 'Sample desk', { state: 'SETTLED', loan_settled_at: '2030-02-15T12:00:00.000Z' }],
    ['loan.6789', '', { state: 'REFUNDED', loan_settled_at: '2030-01-20T12:00:00.000Z' }],
  ] satisfies [string, string, Partial<PayLaterLoan>][]
).map(([loan_id, loan_name, differences]) => {
  const { schedule, ...loan } = FAKE_LOAN_DETAILS_WITH_SCHEDULE;
  return { ...loan, loan_id, loan_name, ...differences };
});

const FAKE_GET_AUTOPAY_FUNDING_SOURCES: PayLaterPaymentMethod[] = [
  {
    type: 'VOSTREL',
    funding_source_id: 'sample-card',
    device_type: 'CARD',
    last_4: '1234',
    display_name: 'Sample card',
    brand: 'VISA',
  },
  {
    type: 'TAMLO',
    financial_device_id: 'sample-account',
    device_type: 'BANK_ACCOUNT',
    account_number_last_4: '6789',
    institution_name: 'Sample bank',
  },
];

/** Each puts its answer where the real one would stand, so that every screen reads it there. */
export async function fakeGetLoanById(dispatch: AppDispatch, loan: PayLaterLoanKey) {
  const { accountId: account_id, loanId: loan_id } = loan;
  const answer = { ...FAKE_LOAN_DETAILS_WITH_SCHEDULE, account_id, loan_id };
  await delay(ANSWER_MS);
  await dispatch(payLaterApi.util.upsertQueryData('getLoanById', loan, answer));
  return answer;
}

export async function fakeGetLoansOverview(dispatch: AppDispatch, account: PayLaterAccount) {
  const { length: total } = FAKE_LOANS_OVERVIEW;
  const answer: LoansOverview = {
    pagination: { total, count: total, first_item: 'loan.1234', last_item: 'loan.6789' },
    loans: FAKE_LOANS_OVERVIEW,
  };
  await delay(ANSWER_MS);
  await dispatch(payLaterApi.util.upsertQueryData('getLoansOverview', account, answer));
  return answer;
}

export async function fakeGetAutopayFundingSources(dispatch: AppDispatch, loan: PayLaterLoanKey) {
  await delay(ANSWER_MS);
  const answer = FAKE_GET_AUTOPAY_FUNDING_SOURCES;
  const { upsertQueryData } = injectedPayLaterHaldenApi.util;
  await dispatch(upsertQueryData('getAutopayFundingSources', loan, answer));
  return answer;
}
