import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { OnboardingRoutes } from '../../routes';
import { useStepColors } from '../useStepColors';
import { ApplicationReview } from './ApplicationReview';
import { useReviewSubmission } from './useReviewSubmission';
import { useReviewTerms } from './useReviewTerms';
import '../strings';

type Props = NativeStackScreenProps<OnboardingRoutes, 'OrganicApplicationReviewScreen'>;

/** The review that most applications end with. */
export function OrganicApplicationReviewScreen({ navigation }: Props) {
  const terms = useReviewTerms(navigation);
  const { submit, isBusy, termsDialog } = useReviewSubmission(terms.termsAndConditionDocs);
  return (
    <>
      <ApplicationReview
        terms={terms}
        submit={submit}
        isBusy={isBusy}
        buttonAnalytics={['OnboardingReviewSubmitButton']}
        testID="application-review-screen"
      />
      <SpeedBumpModal
        isVisible={termsDialog.isVisible}
        header={templateTs1('onboardingTermsFailedHeader')}
        subheader={templateTs1('onboardingTermsFailedSubheader')}
        primaryButton={templateTs1('ok')}
        onPrimaryPress={termsDialog.close}
        product={useStepColors().productColor}
        testID="onboarding-terms-failed"
      />
    </>
  );
}
