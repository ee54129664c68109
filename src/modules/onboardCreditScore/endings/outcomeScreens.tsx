/*
 * Holds the pages for applications that end without showing a score: declined, already a customer,
 * or granted but delayed. Each fills the shared StatementPage with its wording and a single button
 * that exits the onboarding. They differ in the manualStatus handed to that exit, so the status
 * has to match what the page says.
 */
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { isIframe } from '@/platform/os';
import { StatementPage } from '../StatementPage';
import '../strings';

/**
 * The help link sits inside the subtitle, which is why the sentence comes in two parts with
 * explicit spaces around it. Opening it doesn't exit the onboarding; only the button does.
 */
export function CreditScoreOnboardingDeclinedScreen() {
  // Called without a manualStatus, unlike on the two other pages.
  const { exitOnboarding } = useExitOnboarding();
  return (
    <StatementPage
      title={templateTs1('onboardingCreditScoreErrorHeader')}
      subtitle={
        <>
          {templateTs1('onboardingCreditScoreErrorSubheaderPart1')}
          {templateTs1('space')}
          <InlineLink
            accessibilityRole="link"
            color="productCreditScorePrimary"
            underline={false}
            onPress={() => openUrlInBrowser(config.HELP_CENTER_CREDIT_SCORE_APPLICATION_DENIED_URL)}
            testID="credit-score-declined-help-center-link"
          >
            {templateTs1('helpCenter')}
          </InlineLink>
          {templateTs1('space')}
          {templateTs1('onboardingCreditScoreErrorSubheaderPart2')}
        </>
      }
      button={templateTs1('done')}
      onPress={() => exitOnboarding()}
      buttonTestID="credit-score-onboarding-declined-screen-ok-button"
    />
  );
}

/** For whoever is with us already: their details can't be changed here, nor need they be. */
export function CreditScoreOnboardingExistingUserScreen() {
  const { exitOnboarding } = useExitOnboarding();
  // Changes only the wording. The button exits with 'EXISTING_USER' in both cases.
  const isInPartnersPage = isIframe();
  return (
    <StatementPage
      icon="AccountProfile"
      title={templateTs1('creditScoreExistingUserTitle')}
      subtitle={templateTs1(
        isInPartnersPage
          ? 'creditScoreExistingUserInAppSubtitle'
          : 'creditScoreExistingUserSubtitle',
      )}
      button={templateTs1(
        isInPartnersPage ? 'creditScoreCrewlineBackButton' : 'creditScoreExistingUserButton',
      )}
      onPress={() => exitOnboarding({ manualStatus: 'EXISTING_USER' })}
      buttonTestID="credit-score-onboarding-existing-user-button"
    />
  );
}

/** The score was granted, but takes longer than anybody would wait for it. */
export function CreditScoreOnboardingGenericErrorScreen() {
  // Exits as 'APPROVED' although no score was shown, because the application itself succeeded and
  // only the score is late.
  const { exitOnboarding } = useExitOnboarding();
  return (
    <StatementPage
      title={templateTs1('creditScoreDelayedTitle')}
      subtitle={templateTs1('creditScoreDelayedSubtitle')}
      button={templateTs1('done')}
      onPress={() => exitOnboarding({ manualStatus: 'APPROVED' })}
      buttonTestID="credit-score-onboarding-generic-error-button"
    />
  );
}
