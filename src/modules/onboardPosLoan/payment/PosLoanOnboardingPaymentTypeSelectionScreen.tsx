import { Card } from 'vantu-ui/molecules/cards/Card';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { NewMethods } from './NewMethods';
import './strings';

/** Asks whoever has nothing yet that could pay the loan what they want to add. */
export const PosLoanOnboardingPaymentTypeSelectionScreen = () => (
  <QuestionPage
    title={templateTs1('posLoanPaymentTypeTitle')}
    subtitle={templateTs1('posLoanPaymentTypeSubtitle')}
    backgroundColor="backgroundSecondary"
    testID="pos-loan-payment-type-selection"
  >
    <Card variant="flat" backgroundColor="backgroundTertiary">
      <NewMethods />
    </Card>
  </QuestionPage>
);
