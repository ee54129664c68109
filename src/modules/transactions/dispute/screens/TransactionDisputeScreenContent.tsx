/*
 * Draws one question of the form with its field, and below it the note and the button that lead
 * on. useQuestionStep holds the selection and decides what going on means, while the stage of the
 * submission decides what the button says and does. The purchase from which the form was opened,
 * if it is among the transactions loaded for the question, is offered as a suggested answer. While
 * data loads, skeleton cells take the place of the field and the button is hidden.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { Layout } from 'vantu-ui/templates/Layout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SelectionComponent } from '../fields/SelectionComponent';
import { toTransactionAnswer } from '../form/answers';
import { useTransactionDisputeForm } from '../form/TransactionDisputeFormProvider';
import { useAdditionalData } from '../form/useAdditionalData';
import type { SubmissionStage } from '../form/useSubmission';
import { type QuestionStepProps, useQuestionStep } from './useQuestionStep';
import '../strings';

/**
 * suggestion is left out because it is worked out here, not by the screens.
 */
type Props = Omit<QuestionStepProps, 'suggestion'> & {
  isLoading?: boolean;
  onCloseForm: () => void;
};

/** One question, and the way on from it. */
export function TransactionDisputeScreenContent(props: Props) {
  const { formQuestion, onCloseForm } = props;
  const { reloadForm, submission, purchase } = useTransactionDisputeForm();
  const { additionalData, ...data } = useAdditionalData({ question: formQuestion });
  const row = additionalData?.transactions?.find(
    ({ trn_id }) => trn_id === purchase?.transactionId,
  );
  // Falsy unless there is both a question and a matching row, so a form opened without a purchase
  // suggests nothing.
  const suggestion = formQuestion && row && [toTransactionAnswer(formQuestion, row)];
  const step = useQuestionStep({ ...props, suggestion });
  // Two waits in one: for the questionnaire, which only the entry point reports, and for the data
  // this question needs.
  const isLoading = props.isLoading || data.isLoading;
  const isSent = submission.stage === 'sent';
  const [title, action] = buttonOf(submission.stage, step.isLast);
  // No question after loading means that the questionnaire didn't come, so a retry is offered in
  // place of the field.
  const field = formQuestion ? (
    <SelectionComponent
      fieldType={formQuestion.field_type}
      question={formQuestion}
      initialValue={step.selection}
      additionalData={additionalData}
      onOptionSelected={step.select}
      testId="dispute-field"
    />
  ) : (
    <LoadFailedCard
      title={templateTs1('disputeIntakeFormLoadFailed')}
      onRetry={reloadForm}
      testID="dispute-form-failed"
    />
  );
  // Once the form is sent, the button only closes it. It is then enabled whether or not this
  // question is answered, as the customer would otherwise be stuck with a greyed-out 'Done'.
  return (
    <Layout
      testID="dispute-form"
      footer={
        <>
          <SubmissionNote stage={submission.stage} />
          <FormFooter
            isVisible={!isLoading && formQuestion !== undefined}
            title={templateTs1(title)}
            disabled={!isSent && !step.isAnswered}
            isLoading={step.isSubmitting}
            onPress={isSent ? onCloseForm : step.goOn}
            analytics={['DisputeTransactionFormFooterButton', { action }]}
            testId="dispute-form-button"
          />
        </>
      }
    >
      {isLoading ? <FormSkeletonCells testID="dispute-form-skeleton" /> : field}
    </Layout>
  );
}

/**
 * The order matters: 'sent' comes first, so a customer who has gone back to an earlier question
 * gets 'Done' there and not 'Continue'. 'Check again' appears only on the last question, where the
 * button submits.
 */
function buttonOf(stage: SubmissionStage, isLast: boolean) {
  if (stage === 'sent') return ['done', 'Done'] as const;
  if (!isLast) return ['continue', 'Continue'] as const;
  return stage === 'unconfirmed'
    ? (['disputeIntakeFormCheckAgainButton', 'CheckAgain'] as const)
    : (['disputeIntakeFormSubmitButton', 'Submit'] as const);
}

/**
 * Stages that aren't listed show no note.
 */
const NOTES: Partial<Record<SubmissionStage, string>> = {
  unconfirmed: templateTs1('disputeIntakeFormUnconfirmed'),
  sent: templateTs1('disputeIntakeFormSent'),
};

/** Says above the button what has become of the form. */
const SubmissionNote = ({ stage }: { stage: SubmissionStage }) => (
  <Box aria-live="polite">
    {NOTES[stage] ? (
      <Text
        variant="title-xs-regular"
        color="contentSecondary"
        textAlign="center"
        paddingBottom="m"
      >
        {NOTES[stage]}
      </Text>
    ) : null}
  </Box>
);

interface FormFooterProps {
  analytics: AnalyticsPair;
  disabled?: boolean;
  isLoading?: boolean;
  isVisible: boolean;
  onPress: () => void;
  testId: string;
  title: string;
}

function FormFooter({ isVisible, isLoading, testId, title, ...button }: FormFooterProps) {
  // Returning nothing also removes the AnimatedBox, so the button is mounted anew when it becomes
  // visible.
  if (!isVisible) return null;
  return (
    <AnimatedBox>
      <Button {...button} loading={isLoading} testID={testId}>
        {title}
      </Button>
    </AnimatedBox>
  );
}

const FormSkeletonCells = ({ testID }: { testID: string }) => (
  <Card marginTop="m" testID={testID}>
    <Cell />
    <Cell />
    <Cell />
  </Card>
);

/**
 * May stand below FormSkeletonCells, which reads it only when it renders.
 */
const Cell = () => <SkeletonCellTemplate leftColumnLabels={['Primary', 'Secondary']} />;
