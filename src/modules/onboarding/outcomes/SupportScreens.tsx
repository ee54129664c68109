/*
 * Fills two shared outcome pages with what is particular to each case. The employer page gets its
 * two titles as string keys, one of them for when there is no first name, while its subtitle and
 * button text are looked up here.
 */
import { ContactSupportPage } from '@/components/onboarding/decisionPages/ContactSupportPage';
import { DecidedLaterPage } from '@/components/onboarding/decisionPages/ManualReviewRequiredScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** The employer is asked about the applicant. */
export const EmployerDataRequestedScreen = () => (
  <DecidedLaterPage
    title="onboardingEmployerDataRequestedTitle"
    titleWithoutName="onboardingEmployerDataRequestedNoFirstNameTitle"
    subtitle={templateTs1('onboardingEmployerDataRequestedSubtitle')}
    buttonText={templateTs1('associateOnboardingSuccessContinueText')}
    analytics={['OnboardingEmployerDataRequestedDoneButton']}
    testID="employer-data-requested-screen"
    buttonTestID="onboarding-employer-data-requested-done-button"
  />
);

/**
 * Passes nothing but test ids, so the wording of this page is changed in ContactSupportPage.
 */
export const ContactCustomerService = () => (
  <ContactSupportPage
    testID="onboarding-contact-support-screen"
    buttonTestID="onboarding-contact-support-done-button"
  />
);
