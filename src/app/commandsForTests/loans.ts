import { randomUUID } from 'node:crypto';
import { readNow } from '@/core/api/baseQuery/commands';
import {
  selectActiveCashAdvanceAccountIdFromEnrollment,
  selectLoansAccountId,
} from '@/core/enrollments/enrollmentIdSelectors';
import { cashAdvanceApi } from '@/domain/cashAdvance/cashAdvanceApi';
import { convertSelectedPaymentToDetails } from '@/domain/creditBuilder/onboarding/creditBuilderApplication';
import { AmountType, PaymentSourceType, ScheduleType } from '@/domain/loans/endpoints';
import { loanAutopayCommands } from '@/domain/loans/loanAutopayCommands';
import { injectedPayLaterHaldenApi } from '@/domain/payLater/loanPaymentsApi';
import { getInAppLoan, inAppLoanCommands } from '@/domain/posLoan/inApp/inAppLoanApi';
import { posLoanApplicationApi } from '@/domain/posLoan/posLoanApplicationApi';
import { posLoanCommandsApi } from '@/domain/posLoan/posLoanCommandsApi';
import type { PosLoanFinancialDevice } from '@/domain/transfers/accounts/posLoanFinancialDevice';
import { CARLOS, checkingOf, EVELYN, mailing_address, pocket } from './customers';
import { command, store, throughDesk, typed, type Visits } from './harness';

const loanPayments = injectedPayLaterHaldenApi.endpoints;
export const laterLoan = async () => ({
  accountId: selectLoansAccountId(store.getState()) ?? '',
  loanId: 'loan.1',
});
const ofLaterLoan =
  <More extends object>(more: More) =>
  async () => ({ ...(await laterLoan()), ...more });
export const lenders = { financial_device_id: 'vostrel-card', funding_source_id: 'vostrel-card' };

const loanAutopay = loanAutopayCommands.endpoints;
export const loan = { pocket_id: `loan-trailhead-cycles-${EVELYN.userId}` };
export const paidFrom = (source: string) => ({
  ...loan,
  payment_source: PaymentSourceType.Pocket,
  payment_source_id: pocket(source).pocket_id,
  amount_type: { type: AmountType.MinimumPayment },
  schedule_type: ScheduleType.DueDate,
  tc_version: 1,
});

const advanceAccount = () => selectActiveCashAdvanceAccountIdFromEnrollment(store.getState()) ?? '';
const cashAdvanceTrail = async () => ({
  type: 'cash-advance' as const,
  pocketId: checkingOf(EVELYN),
  isMoneyOut: false,
  cents: 5000,
});

const shopLoan = inAppLoanCommands.endpoints;
const shopOrder = { pos_loan_id: 'loan-450-income-match' };
/** The lender takes some reads for each of its steps. */
const loanIn =
  <More extends object>(state: string, more?: More) =>
  async (): Promise<typeof shopOrder & More> => {
    const loan = await readNow(store, getInAppLoan, { posLoanId: shopOrder.pos_loan_id });
    return loan.state === state ? { ...shopOrder, ...(more as More) } : loanIn(state, more)();
  };
const agreedTo = (...names: string[]) =>
  names.map((name) => ({ name, tc_id: name, accepted_at: '2026-01-01T00:00:00Z' }));

const partnerLoan = posLoanCommandsApi.endpoints;
/** The words of its id have the lender ask for all of it. */
const ordered = { posLoanId: 'loan-450-correct-email-sms-match' };
const { getPosLoan, getPosLoanPaymentMethods } = posLoanApplicationApi.endpoints;
const applicant = {
  first_name: 'Evelyn',
  last_name: 'Hartley',
  email: 'evelyn@example.com',
  dob: '1990-04-12',
  ssn: '',
  address: mailing_address,
};

export const loanVisits: Visits = {
  lookedFor: [
    [
      'purchases that are paid later',
      EVELYN,
      [
        command(
          loanPayments.updateLoanAutopay,
          ofLaterLoan({ autopay_status: 'AUTOPAY_ON', type: 'VOSTREL', ...lenders } as const),
        ),
        command(
          loanPayments.updateLoanAutopay,
          ofLaterLoan({ autopay_status: 'AUTOPAY_OFF' } as const),
        ),
        command(
          loanPayments.linkPayLaterBankAccountPlaid,
          ofLaterLoan({
            public_token: 'token',
            account_id: 'account',
            account_number_last_4: '1290',
            institution_name: 'Harbor Bank',
          }),
        ),
        command(
          loanPayments.linkPayLaterCard,
          ofLaterLoan({
            submit: typed(
              async () => {
                const { accountId, loanId } = await laterLoan();
                return `/posloan/v1/accounts/${accountId}/loans/${loanId}/card`;
              },
              { CARD_NUMBER: '4242424242424242' },
            ),
          }),
        ),
      ],
    ],
    [
      'a loan that pays itself, and cash advance',
      EVELYN,
      [
        command(loanAutopay.bankingCommandEnablePocketAutopay, paidFrom('checking')),
        command(loanAutopay.bankingCommandUpdatePocketAutopay, paidFrom('savings')),
        command(loanAutopay.bankingCommandDisablePocketAutopay, loan),
        command(cashAdvanceApi.endpoints.optOutCashAdvance, { user_id: EVELYN.userId }),
        command(cashAdvanceApi.endpoints.optInCashAdvance, { user_id: EVELYN.userId }),
      ],
    ],
    [
      'a loan for an order at a shop’s, after a fraud alert',
      CARLOS,
      [
        command(shopLoan.startInAppLoan, shopOrder),
        command(
          shopLoan.submitInAppLoan,
          loanIn('STARTED', {
            tcs: agreedTo(
              'ESIGN_DISCLOSURE_AND_CONSENT',
              'PRIVACY_NOTICE',
              'CREDIT_REPORT_AUTHORIZATION',
            ),
          }),
        ),
        command(
          shopLoan.submitInAppLoanIncome,
          loanIn('INCOME_VERIFICATION', {
            income_interval: 'MONTHLY' as const,
            income_amount: 4000,
          }),
        ),
        command(shopLoan.acknowledgeInAppLoanAlert, loanIn('FACTA')),
        command(shopLoan.linkInAppLoanBank, {
          ...shopOrder,
          user_id: CARLOS.userId,
          account_number: '000123456',
          routing_number: '021000021',
          idempotency_key: 'numbers',
        }),
        command(
          shopLoan.acceptInAppLoan,
          loanIn('APPROVED', {
            selected_offer_id: 'offer-three',
            payment_method: {
              details: convertSelectedPaymentToDetails(checkingOf(CARLOS)),
              autopay_enabled: false,
            },
            tcs: [],
          }),
        ),
      ],
    ],
    [
      'a loan in a partner’s page',
      EVELYN,
      [
        command(partnerLoan.startPosLoan, ordered),
        command(partnerLoan.submitPosLoanApplication, { ...ordered, applicant }),
        command(partnerLoan.submitPosLoanDataCorrection, { ...ordered, applicant }),
        command(partnerLoan.submitPosLoanEmailOTP, { ...ordered, otp: '123456' }),
        command(partnerLoan.submitPosLoanSmsOTP, { ...ordered, otp: '123456' }),
        command(partnerLoan.ackPosLoanFacta, ordered),
        command(partnerLoan.linkPosLoanManualAccount, {
          ...ordered,
          account_number: '000123456',
          routing_number: '110000000',
        }),
        command(partnerLoan.selectOffer, async () => {
          const { application } = await readNow(store, getPosLoan, ordered);
          return { ...ordered, offerId: application.offers?.[0]?.offer_id ?? '' };
        }),
        command(partnerLoan.acceptPosLoan, async () => {
          // The account that was just added isn't listed yet by the back end.
          const { data } = getPosLoanPaymentMethods.select(ordered)(store.getState());
          const [payment_method] = (data?.payment_methods ?? []) as [PosLoanFinancialDevice];
          return { ...ordered, payment_method, autopay_enabled: true };
        }),
      ],
    ],
  ],
  others: [
    [
      'an advance, and paying it back',
      EVELYN,
      [
        throughDesk(
          command(cashAdvanceApi.endpoints.requestCashAdvance, async () => ({
            account_id: advanceAccount(),
            amount: 50,
            fee: 1.5,
            pocket_id: checkingOf(EVELYN),
            idempotency_key: randomUUID(),
          })),
          cashAdvanceTrail,
        ),
        throughDesk(
          command(cashAdvanceApi.endpoints.payCashAdvance, async () => ({
            account_id: advanceAccount(),
            amount: 50,
            pocket_id: checkingOf(EVELYN),
            idempotency_key: randomUUID(),
          })),
          cashAdvanceTrail,
        ),
      ],
    ],
    [
      'a card that pays a loan in a partner’s page',
      EVELYN,
      [
        command(partnerLoan.startPosLoan, ordered),
        command(partnerLoan.addPosLoanCard, {
          ...ordered,
          submit: typed(async () => `/posloan/v1/applications/${ordered.posLoanId}/card`, {
            CARD_NUMBER: '4242424242424242',
          }),
        }),
      ],
    ],
  ],
};
