/*
 * Holds the linked-account page behind LeadSync, so that it appears only after the sync has
 * succeeded. It also gives LeadSync a button that leaves with the account without a successful
 * sync.
 */
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { usePresentationFromConfig } from '@/components/onboarding/decisionPages/presentation';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { useLeaveWithAccount } from './ExistingAccountPage';
import { LeadSync } from './LeadSync';
import { useExistingAccountLinkedPresentationConfig } from './useExistingAccountLinkedPresentationConfig';
import './strings';

/** A partner sent the customer to open an account, who had one. */
export function ExistingAccountLinkedScreen() {
  // Built outside LeadSync, so the profile query inside the config already runs while the sync is
  // under way.
  const page = usePresentationFromConfig(useExistingAccountLinkedPresentationConfig());
  // The same way out as the button on the page itself, with a loading flag of its own.
  const [openAccount, isOpening] = useStepTask(useLeaveWithAccount());
  return (
    <LeadSync
      failedTitle={templateTs1('existingAccountNotLinkedTitle')}
      otherWay={
        <Button
          variant="tertiary"
          color={getProductButtonColor('Cash')}
          loading={isOpening}
          onPress={openAccount}
          analytics={['ExistingAccountLinkedSkipButton']}
          testID="existing-account-linked-skip"
        >
          {templateTs1('onboardingNotNow')}
        </Button>
      }
      testID="existing-account-link"
    >
      {page}
    </LeadSync>
  );
}
