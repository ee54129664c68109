import { randomUUID } from 'node:crypto';
import { addDays } from 'date-fns';
import type {
  CreditCardApplication,
  CreditCardApplicationFlow,
  CreditCardApplicationState,
  CreditCardOffer,
  CreditCardQuickScreenDetails,
} from '@/domain/creditCard/application/endpoints';
import { enroll } from '../../customers/becomeCustomer.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { dayOf } from '../../framework/bankTime.ts';
import { perCustomer, perState } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { Settling } from '../../framework/Settling.ts';
import { prepareInquiry } from '../identityCheck/inquiries.ts';
import { openCardAccount } from './cardAccount.ts';

const READS_BEFORE_DECISION = 2;

const applicationsOf = perCustomer(() => new Map<string, Settling<CreditCardApplication>>());

/** The last four digits of the tax id say how an application ends, as they do for other accounts. */
const ENDINGS: Record<string, CreditCardApplicationState> = {
  '0001': 'DECLINED',
  '0002': 'CALL_OSN_STEP_UP_REQUIRED',
  '0003': 'IDV_STEP_UP_REQUIRED',
};
/** This one is never decided. */
const UNDECIDED = '0010';

const inDays = (customer: Pick<Customer, 'clock'>, days: number) =>
  dayOf(addDays(customer.clock.now(), days));

const offerFor = (customer: Customer): CreditCardOffer => ({
  card_type: 'CASH_REWARDS',
  card_tier: 'TIER_1',
  annual_percentage_rate: 20.24,
  credit_limit: 3_500,
  temporary_credit_limit: 1_000,
  annual_fee: 0,
  expires_at: inDays(customer, 30),
});

export const listApplications = (customer: Customer) =>
  [...applicationsOf(customer).values()].map((application) => application.peek());

function find(customer: Customer, id: string | undefined) {
  const application = applicationsOf(customer).get(id ?? '');
  if (!application) throw notFound('APPLICATION_NOT_FOUND');
  return application;
}

export const readApplication = (customer: Customer, id: string | undefined) =>
  find(customer, id).read();

export function create(customer: Customer, application_flow: CreditCardApplicationFlow) {
  const application_id = randomUUID();
  const application: CreditCardApplication = { application_id, application_flow, state: 'STARTED' };
  applicationsOf(customer).set(application_id, new Settling(customer.clock, application));
  return application;
}

/** Someone new gets a wallet with it, where the app shows the card. */
function giveCard(
  customer: Customer,
  {
    card_type = 'CASH_REWARDS',
    credit_limit: approved,
    temporary_credit_limit: temporary = approved,
  }: CreditCardOffer,
) {
  const isNew = Object.keys(customer.enrollments.peek()).length === 0;
  const after = { afterReads: READS_BEFORE_DECISION };
  enroll(customer, 'vantu_credit_card', after);
  if (isNew) enroll(customer, 'vantu_wallet', after);
  openCardAccount(customer, card_type, { approved, temporary });
}

/** The decision follows after some reads. */
function decide(
  state: SandboxState,
  customer: Customer,
  application: Settling<CreditCardApplication>,
  approved: CreditCardApplicationState,
) {
  application.change((current) => ({ ...current, state: 'DECISION_PENDED' }));
  const lastFour = customer.profile.last_four_ssn ?? '';
  const { persona_details } = application.peek();
  const ending = (!persona_details && ENDINGS[lastFour]) || approved;
  if (lastFour === UNDECIDED) return;
  const [offer = firmOfferOf(customer) ?? offerFor(customer)] = application.peek().offers ?? [];
  if (ending === 'ACCEPTED') giveCard(customer, offer);
  application.change(
    (current) => ({
      ...current,
      state: ending,
      offers: ending === 'DECLINED' ? undefined : [offer],
      ...(ending === 'CALL_OSN_STEP_UP_REQUIRED' && { phone_number: '8005550142' }),
      ...(ending === 'IDV_STEP_UP_REQUIRED' && {
        persona_details: startInquiry(state, customer, application),
      }),
    }),
    { afterReads: READS_BEFORE_DECISION },
  );
}

function startInquiry(
  state: SandboxState,
  customer: Customer,
  application: Settling<CreditCardApplication>,
) {
  const inquiry = prepareInquiry(state, (isPassed) => {
    if (!isPassed) failedChecks(customer).add(application.peek().application_id);
    application.change((current) => ({
      ...current,
      persona_details: current.persona_details && { ...current.persona_details, submitted: true },
    }));
  });
  return {
    inquiry_id: inquiry.persona_inquiry_id,
    session_token: inquiry.persona_session_token,
    submitted: false,
  };
}

const failedChecks = perCustomer(() => new Set<string>());

/** Whoever asked to be judged first sees an offer; everybody else has the card then. */
export function submit(
  state: SandboxState,
  customer: Customer,
  id: string | undefined,
  acceptanceId?: string,
) {
  const application = find(customer, id);
  const current = application.peek();
  // Whoever broke the identity check off has answered the questions again, and still has it before them.
  if (current.state === 'IDV_STEP_UP_REQUIRED') {
    application.change((waiting) => ({ ...waiting, state: 'DECISION_PENDED' }));
    application.change(() => current, { afterReads: READS_BEFORE_DECISION });
  }
  if (current.state !== 'STARTED') return application.peek();
  const taken = firmOffersOf(state).get(acceptanceId ?? '');
  if (taken) application.change((started) => ({ ...started, offers: [taken] }));
  const isFirstJudged = current.application_flow === 'PRE_QUALIFICATION';
  decide(state, customer, application, isFirstJudged ? 'APPROVED' : 'ACCEPTED');
  return application.peek();
}

export function accept(state: SandboxState, customer: Customer, id: string | undefined) {
  const application = find(customer, id);
  if (application.peek().state === 'APPROVED') decide(state, customer, application, 'ACCEPTED');
  return application.peek();
}

export function submitCheck(state: SandboxState, customer: Customer, id: string | undefined) {
  const application = find(customer, id);
  const { state: stage, persona_details, application_id, application_flow } = application.peek();
  if (stage !== 'IDV_STEP_UP_REQUIRED') return application.peek();
  if (!persona_details?.submitted) throw typeError(409, 'IDENTITY_CHECK_MISSING');
  const isPassed = !failedChecks(customer).has(application_id);
  const approved = application_flow === 'PRE_QUALIFICATION' ? 'APPROVED' : 'ACCEPTED';
  decide(state, customer, application, isPassed ? approved : 'DECLINED');
  return application.peek();
}

const declinedOffers = perState(() => new Set<string>());

export const declineFirmOffer = (state: SandboxState, userId = '') => {
  declinedOffers(state).add(userId);
};

const firmOfferOf = (customer: Customer): CreditCardOffer | undefined =>
  customer.situation === 'checking only'
    ? { ...offerFor(customer), card_tier: 'TIER_2', annual_percentage_rate: 27.99 }
    : undefined;

/** Those that somebody has read, by what takes them. */
const firmOffersOf = perState(() => new Map<string, CreditCardOffer>());

export function firmOffer(state: SandboxState, userId?: string, sig?: string) {
  const details = findFirmOffer(state, userId, sig);
  if (details) firmOffersOf(state).set(details.acceptance_id, details.offer_details);
  return details;
}

/** A customer's own offer, or that of a letter's addressee: an id with "spend" in it is offered the partner's card. */
function findFirmOffer(
  state: SandboxState,
  userId = '',
  sig?: string,
): CreditCardQuickScreenDetails {
  if (declinedOffers(state).has(userId)) return null;
  const customer = state.customers.find((candidate) => candidate.userId === userId);
  const own = customer && firmOfferOf(customer);
  if (customer && own) {
    const { first_name, last_name, email, home_address } = customer.profile;
    return {
      offer_type: own.card_type ?? 'CASH_REWARDS',
      offer_details: own,
      acceptance_id: `acceptance-${userId}`,
      first_name,
      last_name,
      email,
      address: home_address,
    };
  }
  if (customer || !sig) return null;
  const isSpendCard = userId.includes('spend');
  const offer_type = isSpendCard ? 'GROVANE_SPEND' : 'CASH_REWARDS';
  return {
    offer_type,
    offer_details: {
      card_type: offer_type,
      ...(!isSpendCard && { card_tier: 'TIER_2' }),
      annual_percentage_rate: isSpendCard ? 31.99 : 27.99,
      credit_limit: isSpendCard ? 800 : 2_000,
      annual_fee: 0,
      expires_at: inDays(state, 21),
    },
    acceptance_id: `acceptance-${userId}`,
    first_name: 'Marisol',
    last_name: 'Keane',
    email: 'marisol.keane@example.com',
    address: {
      address1: '410 Alder Street',
      city: 'Portland',
      state: 'OR',
      postal_code: '97205',
      country_code: 'USA',
    },
  };
}
