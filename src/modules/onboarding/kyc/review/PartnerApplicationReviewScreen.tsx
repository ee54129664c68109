import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ApplicationReviewScreenTemplate } from '@/components/onboarding/ApplicationReviewScreenTemplate';
import { selectApplication, selectPartnerBank } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useOpenOutcome } from '@/domain/onboarding/submission/useOpenOutcome';
import { useSubmitPartnerApplication } from '@/domain/onboarding/submission/useSubmitPartnerApplication';
import type { OnboardingRoutes } from '../../routes';
import { useStepColors } from '../useStepColors';
import { useStepTask } from '../useStepTask';
import { useGetReviewItemsList } from './useGetReviewItemsList';
import { useReviewTerms } from './useReviewTerms';

type Props = NativeStackScreenProps<OnboardingRoutes, 'PartnerApplicationReviewScreen'>;

/** The review for employees whom their company's app sent. */
export function PartnerApplicationReviewScreen({ navigation }: Props) {
  const { buttonColor, productColor } = useStepColors();
  const application = useAppSelector(selectApplication);
  const { termsAndConditionDocs, ecbsvRequired, isLoading } = useReviewTerms(navigation);
  const submitApplication = useSubmitPartnerApplication();
  const openOutcome = useOpenOutcome();
  const [submit, isSubmitting] = useStepTask(() =>
    submitApplication({
      application,
      termsAndConditionDocs,
      onApplicationDecisioned: ({ decisionedApplication }) => openOutcome(decisionedApplication),
    }),
  );
  return (
    <ApplicationReviewScreenTemplate
      handleSubmit={submit}
      reviewItems={useGetReviewItemsList()}
      termsAndConditionDocs={termsAndConditionDocs}
      ecbsvRequired={ecbsvRequired}
      buttonLoading={isLoading || isSubmitting}
      buttonAnalytics={['OnboardingPartnerReviewSubmitButton']}
      buttonColor={buttonColor}
      product={productColor}
      partnerBank={useAppSelector(selectPartnerBank)}
      testID="partner-application-review-screen"
    />
  );
}
