import { Box } from 'vantu-ui/atoms/Box';
import { InformationWithFooterTemplate } from 'vantu-ui/templates/InformationWithFooterTemplate';
import { StoreBadges } from '@/components/onboarding/decisionPages/StoreBadges';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SupportBadge } from '../SupportBadge';
import '../strings';

/** The link from the service desk is spent, or was never one. */
export const QuilletOnboardingConsentExpiredScreen = () => (
  <InformationWithFooterTemplate
    image={<SupportBadge />}
    title={templateTs1('quilletOnboardingConsentExpiredTitle')}
    subtitle={templateTs1('quilletOnboardingConsentExpiredSubtitle')}
    content={
      <Box marginTop="xl">
        <StoreBadges testID="quillet-consent-expired" />
      </Box>
    }
    hideFooterButton
    testID="quillet-consent-expired"
  />
);
