import { useHeaderHeight } from '@react-navigation/elements';
import { Layout } from 'vantu-ui/templates/Layout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SelectionComponent } from '../fields/SelectionComponent';
import { useAdditionalData } from '../form/useAdditionalData';
import type { SubmissionStage } from '../form/useSubmission';
import { useTransactionDisputeForm } from '../form/useTransactionDisputeForm';
import '../strings';
import { FormFooter } from './FormFooter';
import { FormSkeletonCells } from './FormSkeletonCells';
import { SubmissionNote } from './SubmissionNote';
import { type QuestionStepProps, useQuestionStep } from './useQuestionStep';

type Props = QuestionStepProps & { isLoading?: boolean; onCloseForm: () => void };

function buttonOf(stage: SubmissionStage, isLast: boolean) {
  if (stage === 'sent') return ['done', 'Done'] as const;
  if (!isLast) return ['continue', 'Continue'] as const;
  return stage === 'unconfirmed'
    ? (['disputeIntakeFormCheckAgainButton', 'CheckAgain'] as const)
    : (['disputeIntakeFormSubmitButton', 'Submit'] as const);
}

/** One question, and the way on from it. */
export function TransactionDisputeScreenContent(props: Props) {
  const { formQuestion, onCloseForm } = props;
  const { reloadForm, submission } = useTransactionDisputeForm();
  const { additionalData, ...data } = useAdditionalData({ question: formQuestion });
  const step = useQuestionStep(props);
  const isLoading = props.isLoading || data.isLoading;
  const isSent = submission.stage === 'sent';
  const [title, action] = buttonOf(submission.stage, step.isLast);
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
  return (
    <Layout
      headerHeight={useHeaderHeight()}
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
