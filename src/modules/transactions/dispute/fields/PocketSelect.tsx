import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { PocketAvatar } from '@/components/accountIcons/PocketAvatar';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isPocketSelectAnswer, toPicks } from '../form/answers';
import { ChoiceCard, type FieldProps } from './ChoiceCard';
import '../strings';

export function PocketSelect(field: FieldProps) {
  const { question, initialValue, onOptionSelected, additionalData, testId } = field;
  const { pockets = [], hasFailed } = additionalData ?? {};
  if (hasFailed) {
    return (
      <LoadFailedCard
        title={templateTs1('disputeIntakeFormPocketsFailed')}
        testID={`${testId}-failed`}
      />
    );
  }
  const selectedId = toPicks(initialValue).find(isPocketSelectAnswer)?.pocketId;
  const pick = (pocketId: string) =>
    onOptionSelected({ questionId: question.id, answer: { ...question.answers?.[0], pocketId } });
  return (
    <ChoiceCard role="radiogroup" question={question} testId={testId}>
      {pockets.map((pocket, index) => (
        <RightCheckmarkCell
          key={pocket.pocket_id}
          LeftmostColumn={
            <PocketAvatar pocket={pocket} product="Cash" withCircleWell withDynamicWellColor />
          }
          leftColumnPrimaryLabel={pocket.name}
          leftColumnSecondaryLabel={safeToCurrencyFormat({ value: pocket.balance })}
          selected={pocket.pocket_id === selectedId}
          onChange={() => pick(pocket.pocket_id)}
          borderBottom={index < pockets.length - 1}
          analytics={['DisputeTransactionFormPocketSelect', { answer: pocket.name }]}
          testID={`${testId}-pocket-${pocket.pocket_id}`}
        />
      ))}
    </ChoiceCard>
  );
}
