import { useRef, useState } from 'react';
import { PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { LoanEnding } from '@/components/posLoan/ending/LoanEnding';
import { PosLoanKYCReviewScreenTemplate } from '@/components/posLoan/review/PosLoanKYCReviewScreenTemplate';
import { PosLoanOnboardingConfirmationModal } from '@/components/posLoan/review/PosLoanOnboardingConfirmationModal';
import { useModal } from '@/core/hooks/useModal';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type PosLoanReviewForm,
  toPosLoanApplicant,
  usePosLoanOnboardingApplicationReviewFormData,
} from '@/domain/posLoan/posLoanReviewForm';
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
  const send = useHandleSubmitPosLoanDataCorrection();
  // An address that was corrected on its own page is in the form by then.
  const [shownFirst] = useState(state);
  const { isAsked, ask, answer } = useQuestionBeforeSending();
  return (
    <>
      <PosLoanKYCReviewScreenTemplate
        prefillData={state}
        editableInputFlags={editableInputFlags}
        editableStatus={editableStatus}
        termsAndConditionDocs={terms}
        is4SubmitTCsExist={hasApplicantsTerms(terms)}
        onSubmit={async (form) => {
          if (isChanged(form, shownFirst) || (await ask())) await send(form);
        }}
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
      <PosLoanOnboardingConfirmationModal
        isVisible={isAsked}
        title={templateTs1('posLoanDataCorrectionUnchangedTitle')}
        subtitle={templateTs1('posLoanDataCorrectionUnchangedText')}
        primaryButtonTitle={templateTs1('posLoanDataCorrectionCheckButton')}
        primaryButtonOnPress={() => answer(false)}
        secondaryButtonTitle={templateTs1('posLoanDataCorrectionSendUnchanged')}
        secondaryButtonOnPress={() => answer(true)}
        testID="pos-loan-data-correction-unchanged"
      />
    </>
  );
}

const isChanged = (form: PosLoanReviewForm, known: PosLoanReviewForm) =>
  JSON.stringify(toPosLoanApplicant(form, known)) !==
  JSON.stringify(toPosLoanApplicant(known, known));

/** The lender can hardly find with the same details whom it didn't find before. */
function useQuestionBeforeSending() {
  const { isVisible: isAsked, open, close } = useModal();
  const asker = useRef<(isSure: boolean) => void>(undefined);
  return {
    isAsked,
    ask: () =>
      new Promise<boolean>((resolve) => {
        asker.current = resolve;
        open();
      }),
    answer: (isSure: boolean) => {
      close();
      asker.current?.(isSure);
    },
  };
}
