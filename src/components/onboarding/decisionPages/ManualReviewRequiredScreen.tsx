/*
 * Draws the pages for applications whose decision comes later, on top of SupportPage.
 * DecidedLaterPage picks a title with or without the first name in the store and makes the button
 * exit the onboarding; ManualReviewRequiredScreen supplies the wording and ids for one such case.
 */
import { selectApplicationPersonFirstName } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { SupportPage, type SupportPageProps } from './SupportPage';
import './strings';

/** Someone looks the application over. */
export const ManualReviewRequiredScreen = () => (
  <DecidedLaterPage
    title="onboardingManualReviewRequiredTitle"
    titleWithoutName="onboardingManualReviewRequiredNoFirstNameTitle"
    subtitle={templateTs1('onboardingManualReviewRequiredSubtitle')}
    buttonText={templateTs1('done')}
    // Reports count it with the denials.
    analytics={['OnboardingApplicationDeniedDoneButton']}
    testID="manual-review-required-screen"
    buttonTestID="onboarding-application-denied-done-button"
  />
);

/**
 * The title is left out of the inherited props because here it is a string key, not finished text,
 * and onPress because the page sets it itself.
 */
interface DecidedLaterProps extends Omit<SupportPageProps, 'title' | 'onPress'> {
  title: 'onboardingEmployerDataRequestedTitle' | 'onboardingManualReviewRequiredTitle';
  /**
   * Must be the counterpart of title, as the types don't tie the two together.
   */
  titleWithoutName:
    | 'onboardingEmployerDataRequestedNoFirstNameTitle'
    | 'onboardingManualReviewRequiredNoFirstNameTitle';
}

/** The applicant has done all they can, and may leave. */
export function DecidedLaterPage({ title, titleWithoutName, ...page }: DecidedLaterProps) {
  const { exitOnboarding } = useExitOnboarding();
  // An empty name counts as none, so the title never has a gap where the name belongs.
  const firstName = useAppSelector(selectApplicationPersonFirstName);
  return (
    <SupportPage
      {...page}
      title={firstName ? templateTs1(title, { firstName }) : templateTs1(titleWithoutName)}
      onPress={() => exitOnboarding()}
    />
  );
}
