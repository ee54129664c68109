import { customerSeeds, DEMO_CODE, emailOf } from './customerSeeds.ts';

/** What someone needs to know to sign in as each demo customer. */
export const demoCustomers = customerSeeds.map((seed) => {
  const situation = seed.lastFourSsn ? `${seed.situation}: ${seed.lastFourSsn}` : seed.situation;
  return {
    phone: seed.phone,
    email: emailOf(seed),
    code: DEMO_CODE,
    passcode: seed.passcode ?? '',
    firstName: seed.profile.first_name,
    situation,
    /** The situation, with what one can do about it where that isn't plain. */
    who: seed.hint ? `${situation} (${seed.hint})` : situation,
  };
});
