import { randomUUID } from 'node:crypto';
import type {
  ApplicationStatus,
  OnboardingApplication,
  OnboardingPerson,
  PiiField,
  TermsReference,
} from '@/core/onboarding/OnboardingApplication';
import type { Partner } from '@/core/products/partner';
import type { ProductType } from '@/core/products/productTypes';
import { enroll } from '../../customers/becomeCustomer.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { type SettleAfter, Settling } from '../../framework/Settling.ts';
import { decisionOf, newDecision } from '../risk/decisions.ts';
import { renewTerms, requiredFor } from '../terms/documents.ts';

/** One application, whose changes readers see a little later. */
export type Held = {
  application: Settling<OnboardingApplication>;
  /** What was asked for once more has been given. */
  hasProvenMore: boolean;
  /** The identity check or the reviewer took it over. */
  isWithdrawnFromCheck: boolean;
};

/** Who has the account already applied for it once. */
export const applicationsOf = perCustomer((customer) => {
  const held = new Map<string, Held>();
  const { clock, enrollments, openedOn, firstEnrollmentDate } = customer;
  if ('vantu_banking' in enrollments.peek()) {
    const approvedOn = openedOn.vantu_banking ?? firstEnrollmentDate ?? clock.now();
    hold(held, customer, {
      application_id: `application-${customer.phone}`,
      status: 'APPLICATION_APPROVED',
      product_type: 'vantu_banking',
      people: [personOf(customer, 'vantu_banking')],
      last_updated: new Date(approvedOn).toISOString(),
    });
  }
  return held;
});

/** What was begun and not sent by then has expired. */
const DAYS_TO_FINISH = 30;
const READS_BEFORE_UPDATE = 1;
const READS_BEFORE_DECISION = 3;

const OPEN: ApplicationStatus[] = [
  'APPLICATION_STARTED',
  'APPLICATION_TCS_REQUIRED',
  'APPLICATION_VERIFY_PII_REQUIRED',
  'APPLICATION_FULL_SSN_REQUESTED',
];
const ASKS_FOR_MORE: ApplicationStatus[] = [
  'APPLICATION_VERIFY_PII_REQUIRED',
  'APPLICATION_FULL_SSN_REQUESTED',
];

type Ending = { status: ApplicationStatus; pii?: PiiField };

/** The last four digits of the tax id say how an application ends; all others are approved. */
const ENDINGS: Record<string, Ending> = {
  '0001': { status: 'APPLICATION_DENIED' },
  '0002': { status: 'APPLICATION_MANUAL_REVIEW_REQUIRED' },
  '0003': { status: 'APPLICATION_IDENTITY_VERIFICATION_REQUIRED' },
  '0004': { status: 'APPLICATION_VERIFY_PII_REQUIRED', pii: 'name' },
  '0005': { status: 'APPLICATION_VERIFY_PII_REQUIRED', pii: 'dob' },
  '0006': { status: 'APPLICATION_VERIFY_PII_REQUIRED', pii: 'tin' },
  '0007': { status: 'APPLICATION_FULL_SSN_REQUESTED' },
  '0008': { status: 'APPLICATION_EMPLOYER_DATA_REQUESTED' },
  '0009': { status: 'APPLICATION_DOCUMENT_REVIEW_SUBMITTED' },
  '0020': { status: 'APPLICATION_TCS_REQUIRED' },
  '0021': { status: 'APPLICATION_DOCUMENT_REVIEW_REQUIRED' },
  '0022': { status: 'APPLICATION_DOCUMENT_REVIEW_RESUBMISSION_REQUIRED' },
};
/** This one is never decided. */
const UNDECIDED = '0010';
/** This one isn't taken at all. */
const MALFORMED = '0099';

export function openApplication(
  customer: Customer,
  productType: ProductType | undefined,
  partner?: Partner,
  context?: NonNullable<OnboardingApplication['referral_context']>['context'],
): string {
  const all = applicationsOf(customer);
  // Whoever starts again goes on with what they began, unless a partner has sent them since.
  const begun = [...all.values()].find(({ application }) => {
    const { product_type, status, referral_context } = application.peek();
    const isForProduct = product_type === productType && referral_context?.partner === partner;
    return isForProduct && OPEN.includes(status);
  });
  if (begun) return begun.application.peek().application_id;

  const application_id = randomUUID();
  const { person_id, user_id, tcs_required, ...known } = personOf(customer, productType);
  const { application } = hold(all, customer, {
    application_id,
    status: 'APPLICATION_STARTED',
    product_type: productType,
    people: [{ person_id, user_id, tcs_required }],
    last_updated: new Date(customer.clock.now()).toISOString(),
    referral_context: partner && { partner, context },
  });
  // What the profile knows comes a little later.
  application.change(
    (current) => ({ ...current, people: current.people.map((one) => ({ ...known, ...one })) }),
    { afterReads: READS_BEFORE_UPDATE },
  );
  application.change(
    (current) =>
      OPEN.includes(current.status) ? { ...current, status: 'APPLICATION_EXPIRED' } : current,
    { afterMs: DAYS_TO_FINISH * 24 * 60 * 60 * 1000 },
  );
  return application_id;
}

export function applicationOf(customer: Customer, id: string | undefined): Held {
  const held = applicationsOf(customer).get(id ?? '');
  if (!held) throw notFound('APPLICATION_NOT_FOUND');
  return held;
}

/** What a reader sees; an identity check that has ended decides the application. */
export function readApplication(state: SandboxState, customer: Customer, id: string | undefined) {
  const held = applicationOf(customer, id);
  const { status, decision_id } = held.application.peek();
  if (status === 'APPLICATION_IDENTITY_VERIFICATION_REQUIRED' && !held.isWithdrawnFromCheck) {
    const check = decisionOf(state, decision_id).state.read();
    if (check === 'COMPLETED') approve(held, customer);
    if (check === 'DECLINED') deny(held, customer);
  }
  return held.application.read();
}

export function updatePerson(
  customer: Customer,
  id: string,
  fields: Partial<OnboardingPerson>,
  application: Partial<OnboardingApplication> = {},
) {
  const held = applicationOf(customer, id);
  if (!OPEN.includes(held.application.peek().status)) {
    throw typeError(409, 'APPLICATION_CLOSED');
  }
  if (fields.ssn?.endsWith(MALFORMED)) throw typeError(400, 'INVALID_SSN_OR_ITIN_FORMAT');
  held.application.change(
    (current) => ({
      ...current,
      ...application,
      last_updated: new Date(customer.clock.now()).toISOString(),
      people: current.people.map((person) => ({ ...person, ...fields })),
    }),
    { afterReads: READS_BEFORE_UPDATE },
  );
  return held;
}

/** The same answer once more proves nothing, unless it was the whole of a number known by its end. */
export function proveMore(customer: Customer, id: string, fields: Partial<OnboardingPerson>) {
  const held = applicationOf(customer, id);
  const { status, people } = held.application.peek();
  const answers = Object.entries(fields);
  held.hasProvenMore =
    status === 'APPLICATION_FULL_SSN_REQUESTED' ||
    answers.some(([name, value]) => people[0]?.[name as keyof OnboardingPerson] !== value);
}

/** The documents, each with the version that was accepted. */
export const acceptedBy = perCustomer(() => new Set<string>());

/** An application is submitted once, and once more after what was asked for has been given. */
export function submit(state: SandboxState, customer: Customer, id: string, accepted: string[]) {
  const held = applicationOf(customer, id);
  const { status, people } = held.application.peek();
  if (status === 'APPLICATION_EXPIRED') throw typeError(409, 'APPLICATION_CLOSED');
  if (!OPEN.includes(status)) return;
  const person = people[0];
  const isForTerms = status === 'APPLICATION_TCS_REQUIRED';
  const isAccepted = ({ name, version }: TermsReference) =>
    accepted.includes(name) && acceptedBy(customer).has(`${name} ${version}`);
  if (!person?.tcs_required?.every(isAccepted)) throw typeError(400, 'TERMS_NOT_ACCEPTED');
  change(held, customer, { status: 'APPLICATION_SUBMITTED' });

  const lastFour = person?.ssn?.slice(-4) ?? '';
  const ending = ENDINGS[lastFour];
  const later = { afterReads: READS_BEFORE_DECISION };
  if (lastFour === UNDECIDED) {
    change(held, customer, { status: 'APPLICATION_PENDING' }, later);
    return;
  }
  if (!ending || isForTerms || (held.hasProvenMore && ASKS_FOR_MORE.includes(ending.status))) {
    approve(held, customer, later);
    return;
  }
  if (ending.status === 'APPLICATION_DENIED') {
    deny(held, customer, later);
    return;
  }
  if (ending.status === 'APPLICATION_TCS_REQUIRED') {
    renewTerms(customer);
    const tcs_required = requiredFor(customer, held.application.peek().product_type);
    const renewed = people.map((one) => ({ ...one, tcs_required }));
    change(held, customer, { status: ending.status, people: renewed }, later);
    return;
  }
  const needsCheck = ending.status === 'APPLICATION_IDENTITY_VERIFICATION_REQUIRED';
  change(
    held,
    customer,
    {
      status: ending.status,
      step_up_data: ending.pii && { pii_fields: [ending.pii] },
      ...(needsCheck && { decision_id: newDecision(state, customer), partner_bank: 'CCB' }),
    },
    later,
  );
}

/** The customer would rather not prove who they are. */
export function withdrawFromCheck(customer: Customer, id: string) {
  const held = applicationOf(customer, id);
  held.isWithdrawnFromCheck = true;
  deny(held, customer, { afterReads: READS_BEFORE_DECISION });
}

/** Whoever bought a card in a store keeps it, and an account that is no more than the card. */
function deny(held: Held, customer: Customer, after?: SettleAfter) {
  const keepsCard = held.application.peek().card_activation !== undefined;
  const status = keepsCard ? 'APPLICATION_DENIED_WITH_TEMP_CARD' : 'APPLICATION_DENIED';
  change(held, customer, { status }, after);
  if (keepsCard) enroll(customer, 'vantu_banking_lite', after);
}

function approve(held: Held, customer: Customer, after?: SettleAfter) {
  const product = held.application.peek().product_type ?? 'vantu_banking';
  // Of a loan the lender decides.
  if (product === 'vantu_pos_loan') return;
  change(held, customer, { status: 'APPLICATION_APPROVED' }, after);
  switch (product) {
    case 'vantu_credit_builder':
    case 'vantu_wireless':
      // These accounts are opened later, once the customer accepts their costs.
      return;
    default:
      enroll(customer, product, after);
  }
}

function change(
  { application }: Held,
  customer: Customer,
  fields: Partial<OnboardingApplication>,
  after?: SettleAfter,
) {
  const last_updated = new Date(customer.clock.now()).toISOString();
  application.change((current) => ({ ...current, ...fields, last_updated }), after);
}

function hold(all: Map<string, Held>, { clock }: Customer, application: OnboardingApplication) {
  const held: Held = {
    application: new Settling(clock, application),
    hasProvenMore: false,
    isWithdrawnFromCheck: false,
  };
  all.set(application.application_id, held);
  return held;
}

/** Begins with what the profile knows. */
function personOf(customer: Customer, productType?: ProductType): OnboardingPerson {
  const { first_name, last_name, email } = customer.profile;
  return {
    person_id: `person-${customer.phone}`,
    user_id: customer.userId,
    first_name,
    last_name,
    email,
    phone_number: customer.phone,
    tcs_required: requiredFor(customer, productType),
  };
}
