import { randomUUID } from 'node:crypto';
import type { Partner } from '@/core/products/partner';
import type {
  OnboardingArguments,
  OnboardingCommandName,
  OnboardingReply,
} from '@/domain/onboarding/endpoints';
import { isPartner } from '../../../src/core/products/partner.ts';
import { OrrinContext } from '../../../src/core/products/partnerContexts.ts';
import { keepDetails } from '../../customers/becomeCustomer.ts';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import type { Call, CustomerCall } from '../../framework/route.ts';
import { command, openCommand } from '../../framework/service.ts';
import { link } from '../banking/outside/link.ts';
import { posLoanOf } from '../posLoan/posLoanApplications.ts';
import { checkAddress } from '../profile/verifyAddress.ts';
import { joinByInvitation } from '../referrals/invitations.ts';
import {
  acceptedBy,
  applicationOf,
  openApplication,
  proveMore,
  submit,
  updatePerson,
  withdrawFromCheck,
} from './applications.ts';
import { claimColleague } from './colleagues.ts';
import { beginVisit } from './consents.ts';
import {
  acceptCreditBuilder,
  acknowledgeFraudAlert,
  applyForCreditBuilder,
} from './creditBuilder.ts';
import { assignPartnerBank } from './partnerBank.ts';
import {
  acceptPosLoan,
  acknowledgeLoanAlert,
  getLoanDisclosure,
  linkLoanBank,
  startPosLoan,
  submitPosLoan,
  takeLoanIncome,
} from './posLoans.ts';
import { applyForWallet, claimReferral, createReferral } from './referrals.ts';

const onboardingCommand = <Name extends OnboardingCommandName>(
  name: Name,
  answer: (call: CustomerCall<OnboardingArguments<Name>>) => OnboardingReply<Name>,
) => command(name, answer);

/** By which partner the next application comes. */
const arrivalOf = perCustomer((): { partner?: Partner } => ({}));

/** What brought an employee, by the end of the lead that the employer's link names. */
const reasonIn = (leadId = '') =>
  Object.values(OrrinContext).find((reason) => leadId.toUpperCase().endsWith(reason));

const startedLeadsOf = perCustomer(() => new Set<string>());

/** Nobody applies by a lead that wasn't taken up. */
function requireStartedLead(customer: Customer, leadId?: string) {
  if (leadId && !startedLeadsOf(customer).has(leadId)) throw typeError(409, 'LEAD_NOT_STARTED');
}

/** The loan that each application is for, if it is for one. */
const loansAppliedFor = perCustomer(() => new Map<string, string>());

const startCommands = [
  onboardingCommand('START_USER_APPLICATION', ({ customer, body }) => {
    arrivalOf(customer).partner = body.partner;
  }),
  onboardingCommand('START_APPLICATION', ({ state, customer, body }) => {
    if (!customer.userId) throw typeError(403, 'UNAUTHORIZED_USER_ACCESS');
    requireStartedLead(customer, body.referred_application?.application_lead_id);
    joinByInvitation(state, customer, body.referrer_details);
    const referrer = body.referred_application?.type;
    const partner = isPartner(referrer) ? referrer : arrivalOf(customer).partner;
    const leadId = body.referred_application?.application_lead_id;
    const context = partner === 'ORRIN' ? reasonIn(leadId) : beginVisit(customer, leadId);
    const application_id = openApplication(customer, body.product_intent, partner, context);
    const { pos_loan_id } = body.loan_application ?? {};
    if (pos_loan_id) loansAppliedFor(customer).set(application_id, pos_loan_id);
    return { application_id };
  }),
  onboardingCommand('START_CROSS_SELL_APPLICATION', ({ state, customer, body }) => {
    requireStartedLead(customer, body.referred_application?.application_lead_id);
    joinByInvitation(state, customer, body.referrer_details);
    const application_id = openApplication(customer, 'vantu_banking');
    const held = updatePerson(customer, application_id, {
      // The last four digits of the number on file decide, as they do when it is typed.
      ssn: `12345${customer.profile.last_four_ssn}`,
      dob: customer.profile.dob,
      address: body.home_address ?? customer.profile.home_address,
      mailing_address: body.mailing_address ?? customer.profile.home_address,
    });
    // All that is submitted came with it.
    held.application.read();
    submit(
      state,
      customer,
      application_id,
      (body.tcs ?? []).map(({ name }) => name),
    );
    return { application_id };
  }),
  onboardingCommand('ASSIGN_DDA_PARTNER_BANK', ({ customer }) => assignPartnerBank(customer)),
  onboardingCommand('START_LEAD_APPLICATION', ({ customer, body }) => {
    startedLeadsOf(customer).add(body.application_lead_id);
  }),
  onboardingCommand('SYNC_LEAD_TO_EXISTING_APPLICATION', () => {}),
];

const updateCommands = [
  onboardingCommand('UPDATE_PERSON_NAME', ({ customer, body }) => {
    const { first_name, last_name } = body;
    updatePerson(customer, body.application_id, { first_name, last_name });
  }),
  onboardingCommand('UPDATE_PERSON_EMAIL', ({ customer, body }) => {
    updatePerson(customer, body.application_id, { email: body.email.toLowerCase() });
  }),
  onboardingCommand('UPDATE_PERSON_DOB', ({ customer, body }) => {
    updatePerson(customer, body.application_id, { dob: body.dob });
  }),
  onboardingCommand('UPDATE_PERSON_SSN', ({ customer, body }) => {
    updatePerson(customer, body.application_id, { ssn: body.ssn });
  }),
  onboardingCommand('UPDATE_HOME_ADDRESS', ({ customer, body }) => {
    updatePerson(customer, body.application_id, { address: addressIn(body) });
  }),
  onboardingCommand('UPDATE_MAILING_ADDRESS', ({ customer, body }) => {
    updatePerson(customer, body.application_id, { mailing_address: addressIn(body) });
  }),
  onboardingCommand('UPDATE_PRODUCT_TYPE', ({ customer, body }) => {
    updatePerson(customer, body.application_id, {}, { product_type: body.product_type });
  }),
  onboardingCommand('VERIFY_ADDRESS', ({ body }) => {
    const { is_success, suggested_address } = checkAddress(body.address);
    return { is_success, suggested_address };
  }),
];

const submissionCommands = [
  onboardingCommand('ACCEPT_TERMS_AND_CONDITIONS', ({ customer, body }) => {
    acceptedBy(customer).add(`${body.name} ${body.version}`);
    return { tc_id: randomUUID(), accepted_at: new Date(customer.clock.now()).toISOString() };
  }),
  onboardingCommand('SUBMIT_APPLICATION', ({ state, customer, body }) => {
    submit(
      state,
      customer,
      body.application_id,
      body.tcs.map(({ name }) => name),
    );
    const { people, product_type } = applicationOf(
      customer,
      body.application_id,
    ).application.peek();
    keepDetails(customer, people[0] ?? {});
    if (product_type === 'vantu_credit_builder') applyForCreditBuilder(customer);
    const loanId = loansAppliedFor(customer).get(body.application_id);
    if (loanId) posLoanOf(state, loanId).submitInApp();
  }),
  onboardingCommand('SUBMIT_ADDITIONAL_PII_STEPUP', ({ customer, body }) => {
    const { tin, ...others } = body.verify_pii;
    const fields = { ...others, ...(tin && { ssn: tin }) };
    proveMore(customer, body.application_id, fields);
    updatePerson(customer, body.application_id, fields);
  }),
  onboardingCommand('CANCEL_DOCUMENT_REVIEW', ({ customer, body }) => {
    withdrawFromCheck(customer, body.application_id);
  }),
];

const walletCommands = [
  onboardingCommand('SUBMIT_TAMLO_APPLY', ({ state, customer, body }) =>
    applyForWallet(state, customer, body),
  ),
  onboardingCommand('CLAIM_TAMLO_GROVANE_REFERRAL', ({ state, customer, body }) =>
    claimReferral(state, customer, body.application_id),
  ),
  onboardingCommand('CLAIM_TAMLO_CREWLINE_REFERRAL', ({ state, customer, body }) =>
    claimColleague(state, customer, body.application_id),
  ),
];

const creditBuilderCommands = [
  onboardingCommand('CB_APPLY', ({ customer }) => applyForCreditBuilder(customer)),
  onboardingCommand('CB_ACKNOWLEDGE_FACTA', ({ customer, body }) =>
    acknowledgeFraudAlert(customer, body.credit_builder_id),
  ),
  onboardingCommand('CB_ACCEPT', ({ customer, body }) => acceptCreditBuilder(customer, body)),
  onboardingCommand('CB_LINK_PLAID_ACCOUNT', ({ customer, body }) => {
    const { linked_account_id, status, display_name } = link(customer, body.plaid_account_id);
    return { linked_account: { linked_account_id, status, display_name } };
  }),
  onboardingCommand('TRACK_USER_SAW_CREDIT_BUILDER_INFORMATION', () => {}),
];

const posLoanCommands = [
  onboardingCommand('START_POS_LOAN', startPosLoan),
  onboardingCommand('SUBMIT_POS_LOAN', submitPosLoan),
  onboardingCommand('ACCEPT_POS_LOAN', acceptPosLoan),
  onboardingCommand('ACKNOWLEDGE_POS_LOAN_FACTA', acknowledgeLoanAlert),
  onboardingCommand('POS_LOAN_COLLECT_INCOME', takeLoanIncome),
  onboardingCommand('GET_OR_CREATE_POS_LOAN_TIL', getLoanDisclosure),
  onboardingCommand('LINK_MANUAL_ACCOUNT_FOR_POS_LOAN', linkLoanBank),
];

type OpenCommandName =
  'CREATE_TAMLO_GROVANE_ANONYMOUS_REFERRAL' | 'CREATE_TAMLO_CREWLINE_ANONYMOUS_REFERRAL';

const openOnboardingCommand = <Name extends OpenCommandName>(
  name: Name,
  answer: (call: Call<OnboardingArguments<Name>>) => OnboardingReply<Name>,
) => openCommand(name, answer);

/** A partner's customers come before they sign in. */
export const openOnboardingCommands = [
  openOnboardingCommand('CREATE_TAMLO_GROVANE_ANONYMOUS_REFERRAL', ({ state, body }) =>
    createReferral(state, body.grovane_auth_code),
  ),
  openOnboardingCommand('CREATE_TAMLO_CREWLINE_ANONYMOUS_REFERRAL', ({ state, body }) =>
    createReferral(state, body.crewline_data_token),
  ),
];

export const onboardingCommands = [
  ...startCommands,
  ...updateCommands,
  ...submissionCommands,
  ...walletCommands,
  ...creditBuilderCommands,
  ...posLoanCommands,
];

const addressIn = ({
  address1,
  address2,
  city,
  state,
  postal_code,
  country_code,
}: OnboardingArguments<'UPDATE_HOME_ADDRESS'>) => ({
  address1,
  address2,
  city,
  state,
  postal_code,
  country_code,
});
