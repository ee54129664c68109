import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import type { FieldProps } from './FieldProps';

export const QuestionTitle = ({ question, testId }: Pick<FieldProps, 'question' | 'testId'>) => (
  <CopyHeader
    title={question.question}
    titleVariant="title-m-bold-corvel"
    testID={`${testId}-header`}
  />
);
