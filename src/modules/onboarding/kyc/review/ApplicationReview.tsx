import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { ApplicationReviewScreenTemplate } from '@/components/onboarding/ApplicationReviewScreenTemplate';
import { OnboardingTermsAndConditions as LoanTerms } from '@/components/onboarding/terms/lendingTerms';
import { useLoader } from '@/core/loader/useLoader';
import { selectPartnerBank } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPartner } from '@/domain/onboarding/onboardingProducts';
import { useStepColors } from '../useStepColors';
import { useGetReviewItemsList } from './useGetReviewItemsList';
import { useReviewSubmission } from './useReviewSubmission';
import { useReviewTerms } from './useReviewTerms';

interface Props {
  navigation: Parameters<typeof useReviewTerms>[0];
  buttonAnalytics: AnalyticsPair;
  testID: string;
}

/** The application in hand, to look over and submit. */
export function ApplicationReview({ navigation, buttonAnalytics, testID }: Props) {
  const terms = useReviewTerms(navigation);
  const { submit, isBusy } = useReviewSubmission(terms.termsAndConditionDocs);
  const { buttonColor, productColor } = useStepColors();
  const { partner } = useGetPartner();
  useLoader({ isLoading: terms.isLoading, variant: 'transparent', skipDelay: true });
  return (
    <ApplicationReviewScreenTemplate
      handleSubmit={submit}
      reviewItems={useGetReviewItemsList()}
      termsAndConditionDocs={terms.termsAndConditionDocs}
      ecbsvRequired={terms.ecbsvRequired}
      buttonLoading={terms.isLoading || isBusy}
      buttonAnalytics={buttonAnalytics}
      buttonColor={buttonColor}
      product={productColor}
      {...(isPosLoanFlow(partner) && {
        Terms: LoanTerms,
        // So the terms call it.
        buttonText: templateTs1('posLoanOnboardingAgreeAndContinue'),
      })}
      partnerBank={useAppSelector(selectPartnerBank)}
      testID={testID}
    />
  );
}
