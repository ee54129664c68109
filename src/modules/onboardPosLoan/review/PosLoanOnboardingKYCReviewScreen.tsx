import { PosLoanKYCReviewScreenTemplate } from '@/components/posLoan/review/PosLoanKYCReviewScreenTemplate';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePosLoanOnboardingApplicationReviewFormData } from '@/domain/posLoan/posLoanReviewForm';
import { selectPosLoanApplicationV2 } from '@/domain/posLoan/posLoanSelectors';
import { hasApplicantsTerms } from '@/domain/posLoan/termsDocuments';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import { useHandleSubmitPosLoanApplication } from './useHandleSubmitPosLoanApplication';

/** The last look before the lender decides. */
export function PosLoanOnboardingKYCReviewScreen() {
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
      onSubmit={useHandleSubmitPosLoanApplication()}
      onEditAddressPress={() => open({ name: 'PosLoanOnboardingEditHomeAddressScreenV2' })}
      onNeedChangesPress={() => open({ name: 'PosLoanOnboardingKYCUpdateProfileInfoScreen' })}
      buttonText={templateTs1('posLoanOnboardingAgreeAndContinue')}
      buttonLoading={false}
      buttonAnalytics="PosLoanOnboardingKYCReviewButton"
      testID="pos-loan-onboarding-kyc-review"
    />
  );
}
