import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';

interface Props {
  title: string;
  subtitle?: string;
  /** What is asked for. */
  children: ReactNode;
  footer?: ReactNode;
  /** Above the title. */
  header?: ReactNode;
  testID?: string;
}

/** One question on a page of its own, with the way on in reach of the thumb. */
export function SignInPage({ title, subtitle, children, footer, header, testID }: Props) {
  return (
    <ScrollLayout
      headerHeight={useHeaderHeight()}
      header={header}
      footer={footer}
      keyboardShouldPersistTaps="handled"
      testID={testID}
    >
      <CopyHeader
        title={title}
        subtitle={subtitle}
        titleVariant="title-xl-bold-corvel"
        subtitleVariant="body-m-regular"
      />
      <Box marginVertical="m">{children}</Box>
    </ScrollLayout>
  );
}
