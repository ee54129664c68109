import { randomUUID } from 'node:crypto';
import type { PosLoanFinancialDevice } from '@/domain/transfers/accounts/posLoanFinancialDevice';
import { POS_LOAN_BASE_URL } from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  type AcceptPosLoanBody,
  type CardDeclinedReply,
  type CreatePosLoanBody,
  type LinkPosLoanBankAccountBody,
  type LinkPosLoanBankAccountReply,
  POS_LOAN_APPLICATION_PATHS as PATHS,
  type PosLoanApplicant,
  type PosLoanApplicationsProfile,
  type PosLoanBarcode,
  type PosLoanPrefill,
  type PosLoanReply,
  type SelectOfferReply,
  type SubmitPosLoanBody,
} from '../../../src/domain/posLoan/endpoints.ts';
import { typeError } from '../../framework/ApiError.ts';
import { type CustomerCall, del, get, openGet, patch, post, put } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { idTokenOf } from '../identity/grants.ts';
import { playsWebsites } from '../websites/playsWebsites.ts';
import { phoneIn } from './loanScript.ts';
import { createPosLoan, posLoanOf } from './posLoanApplications.ts';

function loanOf({ state, customer, params }: Pick<CustomerCall, 'state' | 'customer' | 'params'>) {
  const loan = posLoanOf(state, params.posLoanId ?? params.accountId);
  loan.requireOwner(customer);
  return loan;
}

/** The lender lends to nobody whose phone number it has no proof of. */
function requireProvenPhone({ grant, body }: CustomerCall<{ id_token?: string }>) {
  if (grant.proof === 'code' && body.id_token !== idTokenOf(grant)) {
    throw typeError(403, 'PHONE_NOT_PROVEN');
  }
}

/** Banks say so by the last digit. */
const REFUSED_ACCOUNT = /9$/;

function linkBank(call: CustomerCall<LinkPosLoanBankAccountBody>): LinkPosLoanBankAccountReply {
  const { account_number, pos_loan_id } = call.body;
  if (pos_loan_id !== call.params.posLoanId) throw typeError(400, 'POS_LOAN_ID_MISSING');
  if (REFUSED_ACCOUNT.test(account_number)) {
    return {
      status: 'DECLINED',
      reason_title: 'This account can’t pay',
      reason_text: 'Choose another account, or pay with a debit card.',
    };
  }
  const device: PosLoanFinancialDevice = {
    type: 'TAMLO',
    financial_device_id: `device-${randomUUID()}`,
    partner_device_id: `partner-${randomUUID()}`,
    device_type: 'BANK_ACCOUNT',
    status: 'APPROVED',
    account_number_last_4: account_number.slice(-4),
    institution_name: 'First Rogers Bank',
  };
  loanOf(call).addMethod(device);
  return device;
}

/** Loans that shoppers apply for in the partner's page, at its till, or to know what they could get. */
export const posLoan: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${POS_LOAN_BASE_URL}`,
  routes: [
    post<CreatePosLoanBody, PosLoanReply>(PATHS.APPLICATIONS, (call) => {
      requireProvenPhone(call);
      return createPosLoan(call.state, call.customer, call.body);
    }),
    get<PosLoanReply>(PATHS.APPLICATION, (call) => loanOf(call).read()),
    get<PosLoanApplicationsProfile>(PATHS.PROFILE, (call) => loanOf(call).profile(call.customer)),
    get<{ payment_methods: PosLoanFinancialDevice[] }>(PATHS.PAYMENT_METHODS, (call) => ({
      payment_methods: loanOf(call).listMethods(),
    })),
    // The partner told it before the shopper signs in.
    openGet<PosLoanPrefill>(PATHS.PREFILL, ({ params }) => ({
      phone_number: phoneIn(params.posLoanId ?? ''),
    })),
    get<PosLoanReply>(PATHS.OFFERS, (call) =>
      loanOf(call).offersFor(Number(call.query.requested_amount)),
    ),
    get<PosLoanBarcode>(PATHS.BARCODE, (call) => loanOf(call).readBarcode()),
    post<{ id_token?: string }, PosLoanReply>(PATHS.START, (call) => {
      requireProvenPhone(call);
      return loanOf(call).start(call.customer);
    }),
    patch<SubmitPosLoanBody, PosLoanReply>(PATHS.SUBMIT, (call) =>
      loanOf(call).submit(call.body.applicant),
    ),
    post<{ applicant: PosLoanApplicant }, PosLoanReply>(PATHS.DATA_CORRECTION, (call) =>
      loanOf(call).correct(call.body.applicant),
    ),
    post<{ otp: string }, PosLoanReply>(PATHS.EMAIL_CODE, (call) =>
      loanOf(call).enterCode('EMAIL_OTP_STEPUP', call.body.otp),
    ),
    post<void, PosLoanReply>(PATHS.EMAIL_CODE_RESEND, (call) => loanOf(call).read()),
    post<{ otp: string }, PosLoanReply>(PATHS.SMS_CODE, (call) =>
      loanOf(call).enterCode('SMS_OTP_STEPUP', call.body.otp),
    ),
    post<void, PosLoanReply>(PATHS.SMS_CODE_RESEND, (call) => loanOf(call).read()),
    put<{ offer_id: string }, SelectOfferReply>(PATHS.SELECT_OFFER, (call) =>
      loanOf(call).select(call.body.offer_id),
    ),
    post<AcceptPosLoanBody, PosLoanReply | CardDeclinedReply>(PATHS.ACCEPT, (call) =>
      loanOf(call).accept(call.body),
    ),
    post<void, PosLoanReply>(PATHS.FACTA, (call) => loanOf(call).acknowledgeFraudAlert()),
    post<LinkPosLoanBankAccountBody, LinkPosLoanBankAccountReply>(PATHS.BANK_ACCOUNT, linkBank),
    del<void>(PATHS.RECOVERABLE_REJECTION, (call) => loanOf(call).deleteRejection()),
  ].map(playsWebsites),
  mayLack: ['offers.allowed_payment_methods', 'terms_and_conditions.inline_agreement_data'],
};
