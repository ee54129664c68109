import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ApplicationReviewScreenTemplate } from '@/components/onboarding/ApplicationReviewScreenTemplate';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { selectPartnerBank } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPartner } from '@/domain/onboarding/onboardingProducts';
import type { OnboardingRoutes } from '../../routes';
import { useStepColors } from '../useStepColors';
import { useGetReviewItemsList } from './useGetReviewItemsList';
import { useReviewSubmission } from './useReviewSubmission';
import { useReviewTerms } from './useReviewTerms';
import '../strings';

type Props = NativeStackScreenProps<OnboardingRoutes, 'OrganicApplicationReviewScreen'>;

/** Everything the applicant has told, to look over and submit. */
export function OrganicApplicationReviewScreen({ navigation }: Props) {
  const { buttonColor, productColor } = useStepColors();
  const { partner } = useGetPartner();
  const { termsAndConditionDocs, ecbsvRequired, isLoading } = useReviewTerms(navigation);
  const { submit, isBusy, termsDialog } = useReviewSubmission(termsAndConditionDocs);
  return (
    <>
      <ApplicationReviewScreenTemplate
        handleSubmit={submit}
        reviewItems={useGetReviewItemsList()}
        termsAndConditionDocs={termsAndConditionDocs}
        ecbsvRequired={ecbsvRequired}
        buttonLoading={isLoading || isBusy}
        buttonAnalytics={['OnboardingReviewSubmitButton']}
        buttonColor={buttonColor}
        product={productColor}
        isPosLoan={isPosLoanFlow(partner)}
        partnerBank={useAppSelector(selectPartnerBank)}
        testID="application-review-screen"
      />
      <SpeedBumpModal
        isVisible={termsDialog.isVisible}
        header={templateTs1('onboardingTermsFailedHeader')}
        subheader={templateTs1('onboardingTermsFailedSubheader')}
        primaryButton={templateTs1('ok')}
        onPrimaryPress={termsDialog.close}
        product={productColor}
        testID="onboarding-terms-failed"
      />
    </>
  );
}
