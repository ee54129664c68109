import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  /** What the customer agrees to by the button. */
  children: ReactNode;
  /** Nobody agrees to what they can't read. */
  hasTerms?: boolean;
  handleSubmit: () => void;
  testID: string;
}

/** For whoever is known well enough to apply without a question. */
export function PosLoanOnboardingExistingUserPresentation(props: Props) {
  const { children, hasTerms = true, handleSubmit, testID } = props;
  return (
    <QuestionPage
      title={templateTs1('posLoanExistingUserTitle')}
      subtitle={templateTs1('posLoanExistingUserText')}
      backgroundColor="backgroundSecondary"
      footer={
        <Button
          color="productLoans"
          disabled={!hasTerms}
          analytics={['PosLoanOnboardingExistingUserButton']}
          onPress={handleSubmit}
          testID={`${testID}-button`}
        >
          {templateTs1('posLoanOnboardingAgreeAndContinue')}
        </Button>
      }
      testID={testID}
    >
      <Box gap="m" marginHorizontal="s">
        {children}
      </Box>
    </QuestionPage>
  );
}
