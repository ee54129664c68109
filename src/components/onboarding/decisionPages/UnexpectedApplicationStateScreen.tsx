/*
 * Shows a fixed message with two ways on: a footer button that exits the onboarding, and a link
 * within the text that opens the help page from the config in the browser. It takes no props and
 * reads nothing of the application, so it can be drawn whatever state that is in.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import '../strings';

/** For an application that the app can't place: people can. */
export function UnexpectedApplicationStateScreen() {
  const { exitOnboarding } = useExitOnboarding();
  // The link sits inside the Text so that it runs on in the same sentence, and the closing dot is
  // joined to its label. Confirmation gets children instead of a subtitle here, because the text
  // contains something to press.
  return (
    <Confirmation
      icon="AccountSupport"
      title={templateTs1('onboardingUnexpectedApplicationStateTitle')}
      footer={
        <Button
          analytics={['UnexpectedApplicationStateScreenButton']}
          onPress={() => exitOnboarding()}
          testID="unexpected-application-state-screen-button"
        >
          {templateTs1('done')}
        </Button>
      }
      testID="unexpected-application-state-screen"
    >
      <Box paddingHorizontal="m">
        <Text variant="body-m-regular" color="contentSecondary" textAlign="center">
          {templateTs1('onboardingUnexpectedApplicationStateSubtitle')}
          <InlineLink
            onPress={() => openUrlInBrowser(config.VANTU_HELP_URL)}
            testID="unexpected-application-state-help-center"
          >
            {templateTs1('helpCenter') + templateTs1('dot')}
          </InlineLink>
        </Text>
      </Box>
    </Confirmation>
  );
}
