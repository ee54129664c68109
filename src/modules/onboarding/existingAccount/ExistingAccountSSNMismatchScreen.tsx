/*
 * Tells the customer that the accounts couldn't be connected, with one button that exits
 * onboarding. LeadSync puts this screen in its own place when the sync is refused for good.
 */
import { SupportPage } from '@/components/onboarding/decisionPages/SupportPage';
import { selectApplicationPersonFirstName } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import './strings';

/** Whom the partner sent isn't who the account belongs to, as far as anybody can tell here. */
export function ExistingAccountSSNMismatchScreen() {
  const { exitOnboarding } = useExitOnboarding();
  // A missing or empty name selects the title without one, since the other title begins with the
  // name and a comma.
  const firstName = useAppSelector(selectApplicationPersonFirstName);
  return (
    <SupportPage
      title={
        firstName
          ? templateTs1('shopperExistingAccountLinkErrorTitle', { firstName })
          : templateTs1('shopperExistingAccountLinkErrorNoFirstNameTitle')
      }
      subtitle={templateTs1('shopperExistingAccountLinkErrorSubtitle')}
      buttonText={templateTs1('okay')}
      onPress={() => exitOnboarding()}
      analytics={['LinkedAccountVerificationInfoButton']}
      testID="existing-account-mismatch"
      buttonTestID="existing-account-mismatch-okay"
    />
  );
}
