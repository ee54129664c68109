import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import type { DisputeIntakeQuestion } from '@/domain/disputes/endpoints';
import type { AnswerValue } from '../form/answers';
import type { AdditionalData } from '../form/useAdditionalData';
import type { PickPayload } from '../form/useSelectedValue';

export type FieldProps = {
  question: DisputeIntakeQuestion;
  /** Hears of every press, also on a row that is selected. */
  onOptionSelected: (pick: PickPayload) => void;
  /** What is selected now; a field keeps no selection of its own. */
  initialValue?: AnswerValue;
  additionalData?: AdditionalData;
  testId: string;
};

type ChoiceCardProps = Pick<FieldProps, 'question' | 'testId'> & { role: 'radiogroup' | 'group' };

/** A question over the card of its few rows. */
export const ChoiceCard = (props: PropsWithChildren<ChoiceCardProps>) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    <QuestionTitle question={props.question} testId={props.testId} />
    <Card>
      <Box role={props.role} aria-label={props.question.question}>
        {props.children}
      </Box>
    </Card>
  </ScrollView>
);

export const QuestionTitle = ({ question, testId }: Pick<FieldProps, 'question' | 'testId'>) => (
  <CopyHeader
    title={question.question}
    titleVariant="title-m-bold-corvel"
    testID={`${testId}-header`}
  />
);
