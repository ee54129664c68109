import { PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { LoanEnding } from '@/components/posLoan/ending/LoanEnding';
import { PosLoanKYCReviewScreenTemplate } from '@/components/posLoan/review/PosLoanKYCReviewScreenTemplate';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePosLoanOnboardingApplicationReviewFormData } from '@/domain/posLoan/posLoanReviewForm';
import {
  selectPosLoanApplicationV2,
  selectPosLoanFirstNameFromApplicationOrProfile,
} from '@/domain/posLoan/posLoanSelectors';
import { hasApplicantsTerms } from '@/domain/posLoan/termsDocuments';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import { useHandleSubmitPosLoanDataCorrection } from './useHandleSubmitPosLoanDataCorrection';
import './strings';

const TEST_ID = 'pos-loan-data-correction-screen';

/** The lender can't place the applicant: something in their details may be wrong. */
export function PosLoanOnboardingDataCorrectionScreen() {
  const firstName = useAppSelector(selectPosLoanFirstNameFromApplicationOrProfile);
  const { open } = useNextPosLoanPage();
  return (
    <LoanEnding
      title={
        firstName
          ? templateTs1('posLoanDataCorrectionTitleWithName', { firstName })
          : templateTs1('posLoanDataCorrectionTitleWithouthName')
      }
      texts={[templateTs1('posLoanDataCorrectionSubtitle')]}
      testID={TEST_ID}
    >
      <PrimaryButton
        analytics={['PosLoanDataCorrectionButton']}
        onPress={() => open({ name: 'PosLoanOnboardingDataCorrectionReviewScreen' })}
        testID={TEST_ID}
      >
        {templateTs1('posLoanDataCorrectionCheckButton')}
      </PrimaryButton>
    </LoanEnding>
  );
}

/** Everything that the lender was told, to correct and send again. */
export function PosLoanOnboardingDataCorrectionReviewScreen() {
  const { state, editableInputFlags, editableStatus } =
    usePosLoanOnboardingApplicationReviewFormData();
  const terms = useAppSelector(selectPosLoanApplicationV2)?.terms_and_conditions;
  const { open } = useNextPosLoanPage();
  return (
    <PosLoanKYCReviewScreenTemplate
      prefillData={state}
      editableInputFlags={editableInputFlags}
      editableStatus={editableStatus}
      termsAndConditionDocs={terms}
      is4SubmitTCsExist={hasApplicantsTerms(terms)}
      onSubmit={useHandleSubmitPosLoanDataCorrection()}
      onEditAddressPress={() => open({ name: 'PosLoanOnboardingEditHomeAddressScreenV2' })}
      onEditPreviousAddressPress={() =>
        open({
          name: 'PosLoanOnboardingEditHomeAddressScreenV2',
          params: { isDataCorrectionFlow: true },
        })
      }
      onNeedChangesPress={() => open({ name: 'PosLoanOnboardingKYCUpdateProfileInfoScreen' })}
      buttonText={templateTs1('posLoanOnboardingAgreeAndContinue')}
      buttonLoading={false}
      buttonAnalytics="PosLoanDataCorrectionReviewButton"
      testID="pos-loan-data-correction-review"
    />
  );
}
