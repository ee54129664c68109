import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Where customers change what is on file of them. */
export const PosLoanOnboardingKYCUpdateProfileInfoScreen = () => (
  <ScrollLayout
    backgroundColor="backgroundSecondary"
    testID="pos-loan-onboarding-kyc-update-profile-info-screen-screen"
  >
    <CopyHeader
      title={templateTs1('posLoanOboardingKycReviewUpdateProfileHeader')}
      titleVariant="title-xl-bold-corvel"
      subtitle={templateTs1('posLoanOboardingKycReviewUpdateProfileSubheader')}
      subtitleVariant="title-m-regular"
      subtitleColor="contentTertiary"
      testID="pos-loan-onboarding-kyc-update-profile-info-screen"
    />
  </ScrollLayout>
);
