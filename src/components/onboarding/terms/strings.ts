import { addStrings } from '@/core/strings/stringTable';

/** What an applicant agrees to. */
addStrings({
  onboardingReviewTermsStart: 'By tapping “${buttonText}”, you agree to the ',
  onboardingReviewTermsMiddleAndThe: ' and the ',
  onboardingReviewTermsECBSV:
    'By tapping “${buttonText}”, you also let us check your Social Security number with the Social Security Administration.',
  onboardingReviewPartnerBank: 'Your account is held at ${partnerBank}, Member FDIC.',
  periodText: '.',

  posLoanOnboardingAgreeAndContinue: 'Agree and continue',
  onboardingReviewLoanDisclosure:
    'You’ll see the amount, the payments and the cost of your loan before you accept it.',
  creditBuilderOnboardingReviewSubmitButton: 'Agree and apply',
  creditBuilderOnboardingReviewCreditBuilderDisclosure:
    'We report your payments to the credit bureaus. Paying late or missing a payment can lower your score.',
});
