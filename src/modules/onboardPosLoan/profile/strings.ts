import { addStrings } from '@/core/strings/stringTable';
import '@/components/posLoan/review/strings';

/** The questions about who somebody is. */
addStrings({
  posLoanOnboardingContactInfoTitle: 'How can we reach you?',
  posLoanOnboardingContactInfoSubtitle: 'We’ll email you your loan documents.',
  posLoanOnboardingSSNTitle: 'What’s your SSN or ITIN?',
  posLoanOnboardingSSNSubtitle:
    'Federal law requires us to check the identity of everyone who applies.',
  posLoanOnboardingSSNPlaceholderText: 'SSN or ITIN',
  posLoanOnboardingIdentitySSNErrorText: 'Enter all nine digits, and check them for typos.',
});

/** For whoever isn't the one that the loan was started for. */
addStrings({});
