import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { ApplicationNotApprovedPageTemplate } from '@/components/onboarding/decisionPages/ApplicationNotApprovedPageTemplate';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export const GenericApplicationDenied = ({ onDismiss }: { onDismiss: () => void }) => (
  <ApplicationNotApprovedPageTemplate
    title={templateTs1('tamloBankingApplicationDeniedTitle')}
    subtitle={<DeniedSubtitle />}
    image={
      <CircleWell size="huge" color="contentPrimary">
        <VANTUIcon
          name="AccountSupport"
          size="xxl"
          color="backgroundPrimary"
          testID="supportIcon"
        />
      </CircleWell>
    }
    customActionText={templateTs1('done')}
    customActionOnPress={onDismiss}
    footerDisclaimer={templateTs1('tamloDealCommonDisclaimer')}
    testID="tamlo-application-denied-screen"
  />
);

const PARAGRAPH = {
  variant: 'title-s-regular',
  color: 'contentSecondary',
  textAlign: 'center',
  marginTop: 's',
} as const;

const DeniedSubtitle = () => (
  <>
    <Text {...PARAGRAPH}>{templateTs1('tamloVantuCashApplicationDeniedSubtitle')}</Text>
    <Text {...PARAGRAPH}>
      {templateTs1('tamloBankingApplicationDeniedSubtitle1')}
      {templateTs1('space')}
      <InlineLink
        accessibilityRole="link"
        underline={false}
        onPress={() => openUrlInBrowser(config.HELP_CENTER_APPLICATION_DENIED_URL)}
        testID="application-denied-help-center"
      >
        {templateTs1('helpCenter')}
      </InlineLink>
      {templateTs1('space')}
      {templateTs1('tamloBankingApplicationDeniedSubtitle2')}
    </Text>
  </>
);
