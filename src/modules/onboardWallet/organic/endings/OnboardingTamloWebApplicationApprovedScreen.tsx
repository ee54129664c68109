import { Box } from 'vantu-ui/atoms/Box';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { StoreBadges } from '@/components/onboarding/decisionPages/StoreBadges';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGreetedName } from './useGreetedName';
import '../strings';

/** The end of joining in a browser: the wallet is used in the app. */
export function OnboardingTamloWebApplicationApprovedScreen() {
  const { greetedName, isLoading } = useGreetedName();
  if (isLoading) return null;
  return (
    <Confirmation
      icon="GenericCheckCircle"
      product="Wallet"
      title={templateTs1('tamloWebOnboardingApplicationApprovedTitle', { firstName: greetedName })}
      subtitle={templateTs1('tamloWebOnboardingApplicationApprovedSubtitle')}
      testID="wallet-web-approved-screen"
    >
      <Box marginTop="l">
        <StoreBadges testID="wallet-web-approved" />
      </Box>
    </Confirmation>
  );
}
