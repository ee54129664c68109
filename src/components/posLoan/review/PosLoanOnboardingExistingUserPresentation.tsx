import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoanTerms } from '@/domain/posLoan/endpoints';
import { CreditScoreTermsAndConditions, PosLoanOnboardingTermsAndConditions } from './terms';
import './strings';

interface Props {
  termsAndConditionDocs?: PosLoanTerms;
  is4SubmitTCsExist?: boolean;
  buttonText?: string;
  handleSubmit: () => void;
  testID: string;
}

/** For whoever is known well enough to apply without a question. */
export function PosLoanOnboardingExistingUserPresentation(props: Props) {
  const { termsAndConditionDocs, is4SubmitTCsExist, handleSubmit, testID } = props;
  const { buttonText = templateTs1('posLoanOnboardingAgreeAndContinue') } = props;
  return (
    <QuestionPage
      title={templateTs1('posLoanExistingUserTitle')}
      subtitle={templateTs1('posLoanExistingUserText')}
      backgroundColor="backgroundSecondary"
      footer={
        <Button
          color="productLoans"
          analytics={['PosLoanOnboardingExistingUserButton']}
          onPress={handleSubmit}
          testID={`${testID}-button`}
        >
          {buttonText}
        </Button>
      }
      testID={testID}
    >
      <Box gap="m" marginHorizontal="s">
        <PosLoanOnboardingTermsAndConditions
          termsAndConditions={termsAndConditionDocs}
          submitButtonText={buttonText}
          is4SubmitTCsExist={is4SubmitTCsExist}
        />
        <CreditScoreTermsAndConditions submitButtonText={buttonText} />
      </Box>
    </QuestionPage>
  );
}
