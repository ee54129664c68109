import { useNavigation } from '@react-navigation/native';
import { openUrlWithTarget } from 'vantu-ui/browser/openUrlInBrowser';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { isIframe } from '@/platform/os';
import './strings';

/** Asks customers of the service desk whether they mean to leave. */
export function QuilletOnboardingExitModal() {
  const navigation = useNavigation();
  const { exitOnboarding } = useExitOnboarding();
  const leave = () => {
    // A page around the app waits for an answer. On their own phone customers stay signed in.
    if (isIframe()) exitOnboarding();
    else openUrlWithTarget(config.VANTU_WEBSITE_URL, '_self');
  };
  return (
    <SpeedBumpModal
      isVisible
      product="Cash"
      header={templateTs1('onboardingExitSpeedbumpHeader')}
      subheader={templateTs1('quilletOnboardingExitModalSubheader')}
      primaryButton={templateTs1('onboardingExitSpeedbumpExitOnboarding')}
      secondaryButton={templateTs1('onboardingExitSpeedbumpContinueOnboarding')}
      onPrimaryPress={leave}
      onSecondaryPress={navigation.goBack}
      testID="quillet-exit"
    />
  );
}
