import { PosLoanOnboardingExistingUserPresentation } from '@/components/posLoan/review/PosLoanOnboardingExistingUserPresentation';
import { useAppSelector } from '@/core/store/hooks';
import { selectPosLoanApplicationV2 } from '@/domain/posLoan/posLoanSelectors';
import { hasApplicantsTerms } from '@/domain/posLoan/termsDocuments';
import { useHandleSubmitPosLoanApplication } from './useHandleSubmitPosLoanApplication';

/** Customers whose identity is proven apply with what is on file. */
export function PosLoanOnboardingExistingUserScreen() {
  const terms = useAppSelector(selectPosLoanApplicationV2)?.terms_and_conditions;
  const submit = useHandleSubmitPosLoanApplication();
  return (
    <PosLoanOnboardingExistingUserPresentation
      termsAndConditionDocs={terms}
      is4SubmitTCsExist={hasApplicantsTerms(terms)}
      handleSubmit={() => void submit()}
      testID="pos-loan-onboarding-existing-user"
    />
  );
}
