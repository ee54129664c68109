/*
 * Takes a customer's invest application from `STARTED` through `PENDING` to `APPROVED` or
 * `DECLINED`. Answers can change only until it is submitted, and submitting needs all data and all
 * agreements. No timer decides: reading a pending application counts down, and the read that
 * reaches zero decides it. Approval hands the employer's address to the account user and enrolls
 * the customer. Applications stay in the customer's list, but those from before the account was
 * last closed are passed over.
 */
import type {
  InvestApplication,
  InvestApplicationReply,
  InvestApplicationSubmission,
  InvestApplicationUpdate,
} from '@/domain/invest/endpoints';
import { closuresOf, enroll } from '../../customers/becomeCustomer.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import { DAY_IN_MS } from '../banking/calendar.ts';
import { holdsChecking } from '../banking/pockets/pockets.ts';
import { accountUserOf } from './accountUser.ts';

/** How often an application is read before it is decided, and the session before it tells so. */
const READS_UNTIL_DECIDED = 2;
const READS_UNTIL_ENROLLED = 2;
const LASTS_MS = 30 * DAY_IN_MS;

/** The last digits of the customer's tax id decide. */
const DECLINED = '0001';
const MUST_CERTIFY = '0003';
/**
 * With these digits the application stays `PENDING` however often it is read.
 */
const NEVER_DECIDED = '0010';

const ASKED = ['regulatory_status', 'employment_status', 'yearly_income', 'networth'] as const;

type Kept = {
  application: InvestApplication & Required<Pick<InvestApplication, 'tcs'>>;
  readsLeft: number;
  /** How often the customer had closed their account before. */
  closures: number;
};

const keptOf = perCustomer((): Kept[] => []);

/** One for an account that was closed since is over. */
const applicationsOf = (customer: Customer) =>
  keptOf(customer).filter(({ closures }) => closures === closuresOf(customer, 'vantu_invest'));

/** What is still missing follows from what was answered. */
function toReply({ application }: Kept): InvestApplicationReply {
  // An empty or zero answer counts as missing, just like one never given.
  const missing: string[] = ASKED.filter((name) => !application[name]);
  const { regulatory_status: status, associated_stock_details: company } = application;
  // Only this status asks for more: with the four answers given but no company,
  // `associated_stock_details` is all that is missing.
  if (status === 'SENIOR_EXEC_OR_SHAREHOLDER' && !company) missing.push('associated_stock_details');
  return { application: { ...application, required_data: missing } };
}

function find(customer: Customer, id = ''): Kept {
  // Looks only among applications since the last closure, so the id of an older one is not found.
  const kept = applicationsOf(customer).find(
    ({ application }) => application.application_id === id,
  );
  if (!kept) throw notFound('APPLICATION_NOT_FOUND');
  return kept;
}

/** One at a time: whoever has begun one goes on with it. */
export function createApplication(customer: Customer): InvestApplicationReply {
  if (!holdsChecking(customer)) throw typeError(403, 'NO_CHECKING_ACCOUNT');
  // The whole list, older applications included, because its length numbers the new one. After one
  // application the next id has a 2, even if the account was closed in between, so ids don't
  // repeat.
  const applications = keptOf(customer);
  // A declined application doesn't count as open, so the customer may begin another. An approved
  // one does, and is given back.
  const open = applicationsOf(customer).find(({ application }) => application.state !== 'DECLINED');
  if (open) return toReply(open);
  const now = customer.clock.now();
  const kept: Kept = {
    application: {
      user_id: customer.userId ?? '',
      application_id: `invest-application-${applications.length + 1}-${customer.userId}`,
      created_date: new Date(now).toISOString(),
      expiry_date: new Date(now + LASTS_MS).toISOString(),
      state: 'STARTED',
      tcs: [
        { name: 'INVEST_ACCOUNT_AGREEMENT', version: '3' },
        { name: 'CUSTOMER_RELATIONSHIP_SUMMARY', version: '2' },
      ],
      required_data: [],
      is_pii_certification_required: customer.profile.last_four_ssn === MUST_CERTIFY,
    },
    readsLeft: READS_UNTIL_DECIDED,
    closures: closuresOf(customer, 'vantu_invest'),
  };
  applications.push(kept);
  return toReply(kept);
}

export function readApplication(customer: Customer, id?: string): InvestApplicationReply {
  const kept = find(customer, id);
  if (kept.application.state === 'PENDING') {
    kept.readsLeft -= 1;
    // The count starts at 2: the first read leaves 1 and still says `PENDING`, the second leaves 0
    // and already brings the decision. The count may go below zero where none is ever made.
    if (kept.readsLeft <= 0) decide(customer, kept);
  }
  return toReply(kept);
}

function decide(customer: Customer, { application }: Kept) {
  const digits = customer.profile.last_four_ssn;
  if (digits === NEVER_DECIDED) return;
  application.state = digits === DECLINED ? 'DECLINED' : 'APPROVED';
  if (application.state === 'DECLINED') return;
  // Replaces the address that the account user held before, also when the application has none.
  accountUserOf(customer).employer_address = application.employer_address;
  enroll(customer, 'vantu_invest', { afterReads: READS_UNTIL_ENROLLED });
}

export function updateApplication(
  customer: Customer,
  id: string | undefined,
  update: InvestApplicationUpdate,
): InvestApplicationReply {
  const kept = find(customer, id);
  if (kept.application.state !== 'STARTED') throw typeError(409, 'APPLICATION_IS_SUBMITTED');
  // The id and the tax id are left out of what is stored. The certification isn't stored as an
  // answer either; it only clears the flag below.
  const { applicationId: _, tax_id: __, is_pii_certified, ...answers } = update;
  Object.assign(kept.application, answers);
  if (is_pii_certified) kept.application.is_pii_certification_required = false;
  return toReply(kept);
}

/** Whoever comes back with one that is decided already hears the same again. */
export function submitApplication(
  customer: Customer,
  id: string | undefined,
  { accepted_tcs = [] }: InvestApplicationSubmission,
): InvestApplicationReply {
  const kept = find(customer, id);
  const { application } = kept;
  if (application.state === 'STARTED') {
    // The stored `required_data` stays an empty list, so what is missing has to be worked out
    // afresh by toReply.
    if (toReply(kept).application?.required_data?.length) throw typeError(409, 'DATA_MISSING');
    const isAccepted = ({ name, version }: (typeof application.tcs)[number]) =>
      accepted_tcs.some((terms) => terms.name === name && terms.version === version);
    // Name and version must both match: accepting version 2 of `INVEST_ACCOUNT_AGREEMENT` doesn't
    // cover version 3. Terms beyond those asked for do no harm.
    if (!application.tcs.every(isAccepted)) throw typeError(409, 'AGREEMENTS_MISSING');
    application.state = 'PENDING';
  }
  return toReply(kept);
}
