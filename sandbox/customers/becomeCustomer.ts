import type { Enrollment, EnrollmentKey, Enrollments } from '@/core/enrollments/Enrollments';
import type { ApplicationAddress } from '@/core/profile/types';
import { dayOf } from '../framework/bankTime.ts';
import type { Clock } from '../framework/Clock.ts';
import { type SettleAfter, Settling } from '../framework/Settling.ts';
import type { Customer } from './Customer.ts';
import { DEMO_CODE } from './customerSeeds.ts';

/** The steps by which everybody becomes a customer, from the first code to each product's account. */

/** Whoever signs in by a phone or e-mail that nobody holds: an identity without an account. */
export function makeStranger(contact: { phone?: string; email?: string }, clock: Clock): Customer {
  const id = `customer-${contact.phone?.replace('+1', '') ?? contact.email}`;
  return {
    ...contact,
    id,
    userIdInTokens: new Settling<string | undefined>(clock, undefined),
    signInName: contact.email ?? `${id}@sign-in.example`,
    situation: 'new',
    code: DEMO_CODE,
    isBlocked: false,
    wrongSecrets: 0,
    enrollments: new Settling<Enrollments>(clock, {}),
    closed: [],
    openedOn: {},
    closedOn: {},
    profile: {
      first_name: '',
      last_name: '',
      email: contact.email ?? '',
      phone_number: contact.phone ?? '',
      pii_update_status: 'OPEN',
    },
    clock,
  };
}

const keyOf = ({ id }: Customer) => id.replace('customer-', '');

export function becomeUser(customer: Customer, after?: SettleAfter) {
  const userId = `user-${keyOf(customer)}`;
  customer.userId = userId;
  customer.userIdInTokens.change(() => userId, after);
}

type Person = {
  first_name?: string;
  last_name?: string;
  email?: string;
  dob?: string;
  ssn?: string;
  address?: ApplicationAddress;
  mailing_address?: ApplicationAddress;
};

/** What somebody tells in an application for any product is what all of them know. */
export function keepDetails({ profile }: Customer, person: Person) {
  profile.first_name = person.first_name || profile.first_name;
  profile.last_name = person.last_name || profile.last_name;
  profile.email ||= person.email ?? '';
  profile.dob = person.dob || profile.dob;
  profile.last_four_ssn = person.ssn?.slice(-4) || profile.last_four_ssn;
  profile.home_address = person.address ?? profile.home_address;
  const mailing = person.mailing_address ?? profile.mailing_address;
  profile.mailing_address = isSamePlace(mailing, profile.home_address) ? undefined : mailing;
}

/** Applications name the home also as the address for mail. Kept as such, it would stay the old one after a move. */
export const isSamePlace = (one?: ApplicationAddress, other?: ApplicationAddress) =>
  (['address1', 'address2', 'city', 'state', 'postal_code'] as const).every(
    (line) => (one?.[line] || '') === (other?.[line] || ''),
  );

/** Products that a customer can hold several times. */
const LISTED: EnrollmentKey[] = ['vantu_credit_builder', 'vantu_pos_loan'];

/** Of the account that the customer has of a product, or would have. */
export const accountIdOf = (customer: Customer, product: EnrollmentKey): string =>
  [customer.enrollments.peek()[product] ?? []].flat()[0]?.id ?? `${product}-${keyOf(customer)}`;

/** Opens an account. One that is there already is kept, and one that was closed is on again. */
export function enroll(
  customer: Customer,
  product: EnrollmentKey,
  { id = accountIdOf(customer, product), ...after }: SettleAfter & { id?: string } = {},
) {
  const today = dayOf(customer.clock.now());
  customer.firstEnrollmentDate ??= today;
  if (!(product in customer.enrollments.peek())) customer.openedOn[product] = today;
  delete customer.closedOn[product];
  const opened: Enrollment = { id, display_status: 'ON' };
  customer.enrollments.change((current) => {
    const held = [current[product] ?? []].flat();
    if (LISTED.includes(product)) {
      return { ...current, [product]: [opened, ...held.filter((account) => account.id !== id)] };
    }
    const [account = opened] = held;
    return { ...current, [product]: { ...account, display_status: 'ON' } };
  }, after);
}

/** The account is closed, and stays in the customer's records. */
export function leave(
  customer: Customer,
  product: EnrollmentKey,
  { day = dayOf(customer.clock.now()), ...after }: SettleAfter & { day?: string } = {},
) {
  const closed: Enrollment = { id: accountIdOf(customer, product), display_status: 'OFF' };
  customer.closed.push(product);
  customer.closedOn[product] = day;
  customer.enrollments.change((current) => ({ ...current, [product]: closed }), after);
}

/** Tells an account from the one that the customer had before. */
export const closuresOf = ({ closed }: Customer, product: EnrollmentKey) =>
  closed.filter((each) => each === product).length;

/** By which other customers find and pay this one, until they choose another. */
export function giveUsername(customer: Customer, others: Customer[]) {
  if (customer.username) return;
  const isTaken = (name: string) => others.some(({ username }) => username === name);
  const name = customer.profile.first_name.replaceAll(/[^\p{L}]/gu, '').toLowerCase();
  const first = `${name.slice(0, 12)}${customer.phone?.slice(-3) ?? ''}` || 'tamlo';
  let username = first;
  for (let next = 1; isTaken(username); next += 1) username = `${first}${next}`;
  customer.username = username;
}
