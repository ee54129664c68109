import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { ApplicationReviewScreenTemplate } from '@/components/onboarding/ApplicationReviewScreenTemplate';
import { useLoader } from '@/core/loader/useLoader';
import { selectPartnerBank } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { useGetPartner } from '@/domain/onboarding/onboardingProducts';
import { useStepColors } from '../useStepColors';
import { useGetReviewItemsList } from './useGetReviewItemsList';
import type { useReviewTerms } from './useReviewTerms';

interface Props {
  terms: ReturnType<typeof useReviewTerms>;
  submit: () => void;
  isBusy: boolean;
  buttonAnalytics: AnalyticsPair;
  testID: string;
}

/** The application in hand, to look over and submit. How it is submitted depends on who sent the applicant. */
export function ApplicationReview({ terms, submit, isBusy, buttonAnalytics, testID }: Props) {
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
      isPosLoan={isPosLoanFlow(partner)}
      partnerBank={useAppSelector(selectPartnerBank)}
      testID={testID}
    />
  );
}
