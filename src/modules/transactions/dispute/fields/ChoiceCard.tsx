import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import type { FieldProps } from './FieldProps';
import { QuestionTitle } from './QuestionTitle';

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
