import type { Enrollment, EnrollmentKey, Enrollments } from '@/core/enrollments/Enrollments';
import type { ProfileUser } from '@/core/profile/types';
import type { Clock } from '../framework/Clock.ts';
import { Settling } from '../framework/Settling.ts';
import type { Customer } from './Customer.ts';
import { type CustomerSeed, customerSeeds, DEMO_CODE, emailOf } from './customerSeeds.ts';

export const makeCustomers = (clock: Clock): Customer[] =>
  customerSeeds.map((seed) =>
    seed.hasNoAccount
      ? {
          ...makeStranger({ phone: `+1${seed.phone}` }, clock),
          situation: seed.situation,
          emailFromPartner: seed.emailFromPartner,
        }
      : makeCustomer(seed, clock),
  );

export function makeCustomer(seed: CustomerSeed, clock: Clock): Customer {
  const profile = makeProfile(seed);
  const userId = `user-${seed.phone}`;
  return {
    id: `customer-${seed.phone}`,
    userId,
    userIdInTokens: new Settling<string | undefined>(clock, userId),
    signInName: profile.email,
    situation: seed.situation,
    phone: profile.phone_number,
    email: profile.email,
    username: `${seed.profile.first_name}${seed.phone.slice(-3)}`.toLowerCase(),
    code: DEMO_CODE,
    passcode: seed.passcode,
    lastFourSsn: profile.last_four_ssn,
    stepUp: seed.stepUp,
    isBlocked: seed.isBlocked ?? false,
    wrongSecrets: 0,
    enrollments: new Settling(clock, makeEnrollments(seed)),
    profile,
    firstEnrollmentDate: '2023-03-14',
    clock,
  };
}

/** Products that a customer can hold several times. */
const LISTED: EnrollmentKey[] = ['vantu_credit_builder', 'vantu_pos_loan'];

function makeEnrollments({ enrollments, phone }: CustomerSeed): Enrollments {
  return Object.fromEntries(
    enrollments.map((key) => {
      const enrollment: Enrollment = { id: `${key}-${phone}`, display_status: 'ON' };
      return [key, LISTED.includes(key) ? [enrollment] : enrollment];
    }),
  );
}

function makeProfile(seed: CustomerSeed): ProfileUser {
  const { phone, profile, lastFourSsn = '4321' } = seed;
  return {
    email: emailOf(seed),
    phone_number: `+1${phone}`,
    home_address: {
      address1: '218 Maple Street',
      city: 'Springdale',
      state: 'AR',
      postal_code: '72764',
      country_code: 'USA',
    },
    dob: '1990-05-17',
    last_four_ssn: lastFourSsn,
    annual_income_dollars: 48_000,
    pii_update_status: 'OPEN',
    ...profile,
  };
}

/** Whoever signs in by a phone or e-mail that nobody holds: an identity without an account. */
export function makeStranger(contact: { phone?: string; email?: string }, clock: Clock): Customer {
  const id = `customer-${contact.phone ?? contact.email}`;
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
