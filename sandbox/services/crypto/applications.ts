import type { CryptoAgreements, CryptoApplication } from '@/domain/crypto/endpoints';
import { closuresOf, enroll } from '../../customers/becomeCustomer.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { NewRecords } from '../../framework/NewRecords.ts';
import { perCustomer } from '../../framework/perState.ts';
import { verifiedOf } from '../authentication/user.ts';
import { holdsChecking } from '../banking/pockets/pockets.ts';

/** How often an application is read before it is decided, and the session before it tells so. */
const READS_UNTIL_DECIDED = 2;
const READS_UNTIL_ENROLLED = 2;

/** The last digits of the customer's tax id decide. */
const DECLINED = '0001';
const NEVER_DECIDED = '0010';

const ZERO_HASH_TERMS = {
  name: 'ZERO_HASH_USER_AGREEMENT',
  version: '4',
  url: 'https://legal.tamlo.example/zero-hash/user-agreement',
};

type Kept = Pick<CryptoApplication, 'application_id' | 'state'> & {
  acceptedAt?: string;
  readsLeft: number;
  /** How often the customer had closed their account before. */
  closures: number;
};

/** In the order in which they were made. */
const keptOf = perCustomer((): Kept[] => []);

const newApplicationsOf = perCustomer(({ clock }) => new NewRecords<Kept>(clock));

/** One for an account that was closed since is over. */
const applicationsOf = (customer: Customer) =>
  keptOf(customer).filter(({ closures }) => closures === closuresOf(customer, 'vantu_crypto'));

function toReply(
  customer: Customer,
  { application_id, state, acceptedAt }: Kept,
): CryptoApplication {
  const isVerified = verifiedOf(customer).peek().email;
  const unverified = customer.email ? 'EMAIL_VERIFICATION_PENDING' : 'EMAIL_NOT_FOUND';
  return {
    application_id,
    state,
    email_verification_status: isVerified ? 'EMAIL_VERIFIED' : unverified,
    accepted_tcs: { zero_hash_tcs: { ...ZERO_HASH_TERMS, accepted_at: acceptedAt } },
  };
}

function find(customer: Customer, id = ''): Kept {
  const application = applicationsOf(customer).find(({ application_id }) => application_id === id);
  if (!application) throw notFound('APPLICATION_NOT_FOUND');
  return application;
}

export const readApplications = (customer: Customer) =>
  newApplicationsOf(customer)
    .leaveOut(applicationsOf(customer))
    .map((application) => toReply(customer, application));

export function readApplication(customer: Customer, id?: string): CryptoApplication {
  const application = find(customer, id);
  if (application.state === 'PENDING') {
    application.readsLeft -= 1;
    if (application.readsLeft <= 0) decide(customer, application);
  }
  return toReply(customer, application);
}

function decide(customer: Customer, application: Kept) {
  const digits = customer.profile.last_four_ssn;
  if (digits === NEVER_DECIDED) return;
  application.state = digits === DECLINED ? 'DECLINED' : 'APPROVED';
  if (application.state === 'DECLINED') return;
  enroll(customer, 'vantu_crypto', { afterReads: READS_UNTIL_ENROLLED });
}

/** One at a time. */
export function createApplication(customer: Customer): CryptoApplication {
  if (!holdsChecking(customer)) throw typeError(403, 'NO_CHECKING_ACCOUNT');
  const applications = keptOf(customer);
  const open = applicationsOf(customer).find(({ state }) => state !== 'DECLINED');
  if (open) return toReply(customer, open);
  const application: Kept = {
    application_id: `crypto-application-${applications.length + 1}-${customer.userId}`,
    state: 'STARTED',
    readsLeft: READS_UNTIL_DECIDED,
    closures: closuresOf(customer, 'vantu_crypto'),
  };
  applications.push(application);
  newApplicationsOf(customer).add(application);
  return toReply(customer, application);
}

export function acceptAgreements(
  customer: Customer,
  { application_id, tcs }: CryptoAgreements,
): CryptoApplication {
  const application = find(customer, application_id);
  const { version, accepted_at } = tcs.accepted_tcs.zero_hash_tcs;
  if (version !== ZERO_HASH_TERMS.version) throw typeError(422, 'TERMS_CHANGED');
  application.acceptedAt = accepted_at;
  if (application.state === 'STARTED') application.state = 'ACCEPTED';
  return toReply(customer, application);
}

/** Whoever comes back with one that is decided already hears the same again. */
export function submitApplication(customer: Customer, id?: string): CryptoApplication {
  const application = find(customer, id);
  if (application.state === 'STARTED') throw typeError(409, 'AGREEMENTS_MISSING');
  if (application.state === 'ACCEPTED') {
    if (!verifiedOf(customer).peek().email) throw typeError(409, 'EMAIL_NOT_VERIFIED');
    application.state = 'PENDING';
  }
  return toReply(customer, application);
}
