import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { OnboardingProgressBar } from './OnboardingProgressBar';
import { ValPropBanner } from './valueProposition';

interface Props {
  title: string;
  subtitle?: string;
  children?: ReactNode;
  footer?: ReactNode;
  /** A single answer is corrected, so there is no progress to show. */
  editMode?: boolean;
  withProgressBar?: boolean;
  /** Says what the application is for. */
  withBanner?: boolean;
  /** Takes the usual banner's place. */
  banner?: ReactNode;
  backgroundColor?: ColorKey;
  testID: string;
}

/** One step of an application. */
export function OnboardingPage(props: Props) {
  const { title, subtitle, children, footer, testID } = props;
  const { withProgressBar = true, withBanner = true } = props;
  return (
    <ScrollLayout
      headerHeight={useHeaderHeight()}
      header={
        <>
          {withProgressBar ? <OnboardingProgressBar editMode={props.editMode} /> : null}
          {props.banner ?? (withBanner ? <ValPropBanner /> : null)}
        </>
      }
      footer={footer}
      backgroundColor={props.backgroundColor}
      keyboardShouldPersistTaps="handled"
      testID={testID}
    >
      <CopyHeader
        title={title}
        subtitle={subtitle}
        titleVariant="title-xl-bold-corvel"
        subtitleVariant="body-m-regular"
        testID={`${testID}-header`}
      />
      <Box marginVertical="m">{children}</Box>
    </ScrollLayout>
  );
}
