import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { ColorKey } from 'vantu-ui/theme/colors';

export interface QuestionPageProps {
  title: string;
  subtitle?: string;
  /** What is asked for. */
  children?: ReactNode;
  footer?: ReactNode;
  /** Above the title. */
  header?: ReactNode;
  backgroundColor?: ColorKey;
  testID?: string;
  titleTestID?: string;
}

/** One question on a page of its own, with the way on in reach of the thumb. */
export function QuestionPage(props: QuestionPageProps) {
  const { title, subtitle, children, footer, header, backgroundColor, testID, titleTestID } = props;
  return (
    <ScrollLayout
      header={header}
      footer={footer}
      backgroundColor={backgroundColor}
      keyboardShouldPersistTaps="handled"
      testID={testID}
    >
      <PageTitle title={title} subtitle={subtitle} testID={titleTestID} />
      <Box marginVertical="m">{children}</Box>
    </ScrollLayout>
  );
}
