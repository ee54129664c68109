import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { useOpenOutcome } from '@/domain/onboarding/submission/useOpenOutcome';
import { useSubmitPartnerApplication } from '@/domain/onboarding/submission/useSubmitPartnerApplication';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import type { OnboardingRoutes } from '../../routes';
import { ApplicationReview } from './ApplicationReview';
import { useReviewTerms } from './useReviewTerms';

type Props = NativeStackScreenProps<OnboardingRoutes, 'PartnerApplicationReviewScreen'>;

/** The review for employees whom their company's app sent. */
export function PartnerApplicationReviewScreen({ navigation }: Props) {
  const terms = useReviewTerms(navigation);
  const getApplication = useLazySelector(selectApplication);
  const submitApplication = useSubmitPartnerApplication();
  const openOutcome = useOpenOutcome();
  const [submit, isSubmitting] = useStepTask(() =>
    submitApplication({
      application: getApplication(),
      termsAndConditionDocs: terms.termsAndConditionDocs,
      onApplicationDecisioned: ({ decisionedApplication }) => openOutcome(decisionedApplication),
    }),
  );
  return (
    <ApplicationReview
      terms={terms}
      submit={submit}
      isBusy={isSubmitting}
      buttonAnalytics={['OnboardingPartnerReviewSubmitButton']}
      testID="partner-application-review-screen"
    />
  );
}
