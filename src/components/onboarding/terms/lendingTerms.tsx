import { templateTs1 } from '@/core/strings/templateTs1';
import { ReviewTerms, type ReviewTermsProps } from './ReviewTerms';
import { TermsText } from './TermsText';

/** The terms of a pay-later loan, whose button has one label wherever it stands. */
export const OnboardingTermsAndConditions = (terms: ReviewTermsProps) => (
  <ReviewTerms {...terms} buttonText={templateTs1('posLoanOnboardingAgreeAndContinue')}>
    <TermsText>{templateTs1('onboardingReviewLoanDisclosure')}</TermsText>
  </ReviewTerms>
);

export const CreditBuilderReviewTermsAndConditions = (terms: ReviewTermsProps) => (
  <ReviewTerms {...terms} buttonText={templateTs1('creditBuilderOnboardingReviewSubmitButton')}>
    <TermsText>{templateTs1('creditBuilderOnboardingReviewCreditBuilderDisclosure')}</TermsText>
  </ReviewTerms>
);
