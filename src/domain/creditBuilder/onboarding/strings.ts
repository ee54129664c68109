/*
 * Adds the wording for a refused credit builder application to the string table, as a side effect
 * of the import. The general subtitle stands beside ones for an age limit, a state and a credit
 * freeze, each of which ends with what the customer can do next.
 */
import { addStrings } from '@/core/strings/stringTable';

// `${applicantAge}` is in ordinary quotes, so it stays a placeholder here; the age text holds it
// twice.
addStrings({
  commandThingCreditBuilder: 'your Credit Builder application',

  onboardingCreditBuilderDeniedTitle: 'We can’t open your Credit Builder account',
  onboardingCreditBuilderDeniedSubtitle:
    'No account was opened and nothing was charged. You’ll get an email that says why. Once that has changed, you’re welcome to apply again.',
  onboardingCreditBuilderDeniedAgeRestrictionSubtitle:
    'Where you live, you have to be ${applicantAge} to open one. No account was opened and nothing was charged. You’re welcome to apply once you’re ${applicantAge}.',
  onboardingCreditBuilderDeniedStateRestrictionSubtitle:
    'We don’t offer it yet in the state where you live. No account was opened and nothing was charged. If you’ve moved, update your address in your profile and apply again.',
  onboardingCreditBuilderDeniedCreditFreezeSubtitle:
    'Your credit report is frozen, so we couldn’t read it. No account was opened and nothing was charged. Ask the credit bureaus to lift the freeze, then apply again.',
});
