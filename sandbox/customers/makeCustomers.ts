import type { ProfileUser } from '@/core/profile/types';
import type { Clock } from '../framework/Clock.ts';
import { becomeUser, enroll, giveUsername, leave, makeStranger } from './becomeCustomer.ts';
import type { Customer } from './Customer.ts';
import { type CustomerSeed, customerSeeds, emailOf } from './customerSeeds.ts';

/** Since when they are customers; services tell by `situation` what they have done in the meantime. */
const FIRST_DAY = '2023-03-14';

export const makeCustomers = (clock: Clock): Customer[] =>
  customerSeeds.map((seed) => {
    const { emailFromPartner, getsBareReplies } = seed;
    const situation = seed.livesAs ?? seed.situation;
    return seed.hasNoAccount
      ? {
          ...makeStranger({ phone: `+1${seed.phone}` }, clock),
          situation,
          getsBareReplies,
          emailFromPartner,
        }
      : {
          ...makeCustomer(seed, clock),
          situation,
          getsBareReplies,
          firstEnrollmentDate: FIRST_DAY,
          openedOn: {},
        };
  });

type NewCustomer = Omit<CustomerSeed, 'situation' | 'hint'>;

/** Takes somebody through all the steps of a sign-up, up to the accounts that they open. */
export function makeCustomer(seed: NewCustomer, clock: Clock): Customer {
  const customer = makeStranger({ phone: `+1${seed.phone}` }, clock);
  becomeUser(customer);
  Object.assign(customer.profile, detailsOf(seed));
  const { email } = customer.profile;
  const { passcode, stepUp, isBlocked = false } = seed;
  Object.assign(customer, { email, signInName: email, passcode, stepUp, isBlocked });
  for (const product of seed.enrollments) enroll(customer, product);
  const day = `${new Date(clock.now()).getFullYear() - 1}-11-20`;
  for (const product of seed.ended ?? []) leave(customer, product, { day });
  giveUsername(customer, []);
  return customer;
}

const detailsOf = (seed: NewCustomer): Partial<ProfileUser> => ({
  email: emailOf(seed),
  home_address: {
    address1: '218 Maple Street',
    city: 'Springdale',
    state: 'AR',
    postal_code: '72764',
    country_code: 'USA',
  },
  dob: '1990-05-17',
  last_four_ssn: seed.lastFourSsn ?? '4321',
  annual_income_dollars: 48_000,
  ...seed.profile,
});
