import { templateTs1 } from '@/core/strings/templateTs1';
import { getPartnerBankLabel } from '@/domain/onboarding/getPartnerBankLabel';
import { EftAgreement } from './EftAgreement';
import { ReviewTerms, type ReviewTermsProps } from './ReviewTerms';
import { TermsText } from './TermsText';

interface Props extends ReviewTermsProps {
  ctaText: string;
  /** With its link in the text. */
  eftAgreementText?: string;
  partnerBank?: string;
}

/** The terms of the checking account. */
export function OnboardingTermsAndConditions(props: Props) {
  const { ctaText, eftAgreementText, partnerBank, ...terms } = props;
  const bank = getPartnerBankLabel(partnerBank);
  return (
    <ReviewTerms {...terms} buttonText={ctaText}>
      {eftAgreementText ? <EftAgreement agreementText={eftAgreementText} /> : null}
      {bank ? (
        <TermsText>{templateTs1('onboardingReviewPartnerBank', { partnerBank: bank })}</TermsText>
      ) : null}
    </ReviewTerms>
  );
}
