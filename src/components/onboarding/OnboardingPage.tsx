import type { ReactNode } from 'react';
import { QuestionPage, type QuestionPageProps } from '../QuestionPage';
import { OnboardingProgressBar } from './OnboardingProgressBar';
import { ValPropBanner } from './valueProposition';

interface Props extends Omit<QuestionPageProps, 'header' | 'titleTestID'> {
  /** A single answer is corrected, so there is no progress to show. */
  editMode?: boolean;
  withProgressBar?: boolean;
  /** Says what the application is for. */
  withBanner?: boolean;
  /** Takes the usual banner's place. */
  banner?: ReactNode;
  testID: string;
}

/** One step of an application. */
export function OnboardingPage(props: Props) {
  const { editMode, withProgressBar = true, withBanner = true, banner, ...page } = props;
  return (
    <QuestionPage
      {...page}
      header={
        <>
          {withProgressBar ? <OnboardingProgressBar editMode={editMode} /> : null}
          {banner ?? (withBanner ? <ValPropBanner /> : null)}
        </>
      }
      titleTestID={`${page.testID}-header`}
    />
  );
}
