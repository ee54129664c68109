import { randomUUID } from 'node:crypto';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import type { OnboardingArguments, OnboardingReply } from '@/domain/onboarding/endpoints';
import { WhoAmIStatus } from '../../../src/domain/onboarding/endpoints.ts';
import { enroll } from '../../customers/becomeCustomer.ts';
import type { Customer } from '../../customers/Customer.ts';
import { customerSeeds } from '../../customers/customerSeeds.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { perCustomer, perState } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';

type Referral = {
  application_id: string;
  proof: string;
  claimedBy?: Customer;
  /** Somebody looks it over, and it can't be sent again. */
  isInReview?: boolean;
};

/** By what the partner's link carries. */
const referralsOf = perState(() => new Map<string, Referral>());

const PHONE = /\d{10}/;
const newcomer = customerSeeds.find(({ situation }) => situation === 'new');

/**
 * What the link carries says how the visit goes: "unknown" in it brings no referral, "denied" a declined
 * application, "review" one that somebody looks over, "anyone" no phone number, and ten digits the phone number of that customer.
 */
export function createReferral(
  state: SandboxState,
  proof: string,
): OnboardingReply<'CREATE_TAMLO_GROVANE_ANONYMOUS_REFERRAL'> {
  if (!proof || proof.includes('unknown')) throw notFound('REFERRAL_NOT_FOUND');
  const referrals = referralsOf(state);
  const referral = referrals.get(proof) ?? { application_id: randomUUID(), proof };
  referrals.set(proof, referral);
  const { application_id } = referral;
  if (proof.includes('anyone')) return { application_id };
  const phone = PHONE.exec(proof)?.[0] ?? newcomer?.phone;
  return { application_id, user: { phone_number: `+1${phone}` } };
}

const find = (state: SandboxState, id: string | undefined) =>
  [...referralsOf(state).values()].find(({ application_id }) => application_id === id);

/** A referral belongs to whoever claims it first. */
export function claimReferral(state: SandboxState, customer: Customer, id: string) {
  const referral = find(state, id);
  if (!referral) throw notFound('REFERRAL_NOT_FOUND');
  referral.claimedBy ??= customer;
  if (referral.claimedBy !== customer) throw typeError(409, 'REFERRAL_ALREADY_CLAIMED');
  // A referral that is claimed counts as an application, though nothing was sent yet.
  walletDecisionOf(customer).status ??= WhoAmIStatus.InProgress;
  return { claim_status: 'CLAIMED' };
}

/** The application that a visit has brought, as its customer reads it; nothing for any other. */
export function readVisit(
  state: SandboxState,
  customer: Customer,
  id: string | undefined,
): OnboardingApplication | undefined {
  const referral = find(state, id);
  if (!referral || referral.claimedBy !== customer) return undefined;
  const { application_id, isInReview } = referral;
  const status = isInReview ? 'APPLICATION_PENDING' : 'APPLICATION_STARTED';
  const last_updated = new Date(customer.clock.now()).toISOString();
  return { application_id, status, product_type: 'vantu_wallet', people: [], last_updated };
}

/** What was decided on a customer who applied for the wallet. */
export const walletDecisionOf = perCustomer(
  (): { status?: WhoAmIStatus; channel?: string } => ({}),
);

/** Decided at once; the wallet opens a little later. */
export function applyForWallet(
  state: SandboxState,
  customer: Customer,
  { application_id, channel }: OnboardingArguments<'SUBMIT_TAMLO_APPLY'>,
) {
  const referral = find(state, application_id);
  if (referral?.isInReview) throw typeError(409, 'APPLICATION_CLOSED');
  const { proof = '' } = referral ?? {};
  const decision = walletDecisionOf(customer);
  decision.channel = channel;
  if (proof.includes('denied')) {
    decision.status = WhoAmIStatus.Denied;
    return { application_status: 'DENIED' };
  }
  if (referral && proof.includes('review')) {
    referral.isInReview = true;
    decision.status = WhoAmIStatus.InProgress;
    return { application_status: 'APPLICATION_PENDING' };
  }
  decision.status = WhoAmIStatus.OnboardingComplete;
  enroll(customer, 'vantu_wallet', { afterReads: 1 });
  return { application_status: 'APPROVED' };
}
