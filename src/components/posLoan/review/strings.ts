import { addStrings } from '@/core/strings/stringTable';
import '@/components/onboarding/strings';
import '@/components/onboarding/terms/strings';

/** What the lender is told of somebody who applies for a loan. */
addStrings({
  posLoanReviewEditableText: 'This goes to the lender. Correct what isn’t right.',
  posLoanReviewKnownText: 'This goes to the lender. It’s what we have on file.',
  posLoanReviewPreviousAddress: 'Previous address, if you moved recently',
  posLoanTaxIdHelperText: 'It’s encrypted on its way to the lender.',
  posLoanReviewNeedChanges: 'Is something wrong?',
  posLoanExistingUserTitle: 'Welcome back',
  posLoanExistingUserText:
    'We already know you, so there’s nothing to fill out. You’ll see what the loan costs before you take it.',
});

/** What they agree to. */
addStrings({
  posLoanOnboardingReviewTermsStart: 'By tapping “${buttonText}”, you apply for a loan. ',
  posLoanOnboardingTCsIAgreeToVostrels: 'You agree to Vostrel’s ',
  posLoanPrivacyNotice: 'Privacy Notice',
  posLoanUserTerms: 'User Terms',
  posLoanAccountDisclosure: 'Account Disclosure',
  posLoanBillingDisputes: 'Billing Disputes notice',
  posLoanOnboardingReviewTermsEnd: 'The lender, Vostrel, then decides on your application.',
  posLoanSee: 'Read the ',
  posLoanTerms: 'lender’s terms',

  posLoanOnboardingCreditScoreTermsAndConditionsFirst:
    'You also let us read your credit report, by the ',
  posLoanOnboardingCreditScoreTermsAndConditionsConsumerReportAndSSA: 'Credit Report Authorization',
  posLoanOnboardingCreditScoreTermsAndConditionsSecond: ', and show you your ',
  posLoanOnboardingCreditScoreTermsAndConditionsTamloCreditScore: 'Tamlo credit score',
  posLoanOnboardingCreditScoreTermsAndConditionsThird: ' You agree by tapping “${buttonText}”.',

  loanInStoreTermsOne: 'By continuing, you agree to Tamlo’s ',
  loanInStoreTermsOfService: 'Terms of Service',
  loanInStoreTermsTwo: ', ',
  loanInStorePrivacyPolicy: 'Privacy Policy',
  loanInStoreTermsThree: ' and ',
  loanInStoreEsignAgreementLink: 'E-Sign Agreement',
  loanInStoreTermsFour: ', and to the lender’s ',
  loanInStoreVostrelPrivacyNotice: 'Privacy Notice',
  loanInStoreTermsFive: ' and ',
  loanInStoreVostrelUserTerms: 'User Terms',
  loanInStoreTermsSix: '. The lender is Vostrel.',
});
