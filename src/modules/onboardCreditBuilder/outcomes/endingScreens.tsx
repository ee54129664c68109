import { StackActions, type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getSubtitleByDeclineReason } from '@/domain/creditBuilder/onboarding/creditBuilderApplication';
import type { CreditBuilderOnboardingRoutes } from '../routes';
import { useLeaveCreditBuilder } from '../useLeaveCreditBuilder';
import '@/components/onboarding/strings';
import './strings';

type PropsOf<Name extends keyof CreditBuilderOnboardingRoutes> = StaticScreenProps<
  CreditBuilderOnboardingRoutes[Name]
>;

/** Nobody could tell how the application stands. Beginning again goes on with it. */
export function CreditBuilderGenericErrorScreen({
  route: { params },
}: PropsOf<'CreditBuilderGenericErrorScreen'>) {
  const navigation = useNavigation();
  const startAgain = () =>
    navigation.dispatch(
      StackActions.popTo('OnboardingCreditBuilderScreen', { hostScreen: params?.hostScreen }),
    );
  return (
    <EndingPage
      title={templateTs1('creditBuilderGenericErrorHeader')}
      subtitle={templateTs1('creditBuilderGenericErrorSubheader')}
      onPress={startAgain}
      analytics="OnboardingCreditBuilderErrorCloseButton"
      testID="credit-builder-onboarding-generic-error-screen"
    />
  );
}

/** Why there is no account, and what the customer can do. */
export function CreditBuilderDeniedScreen({
  route: { params },
}: PropsOf<'CreditBuilderDeniedScreen'>) {
  const navigation = useNavigation();
  const isSignedIn = useAppSelector(selectSignInStatus) === 'signedIn';
  const leave = useLeaveCreditBuilder();
  return (
    <EndingPage
      title={templateTs1('onboardingCreditBuilderDeniedTitle')}
      subtitle={getSubtitleByDeclineReason(params?.declineReason)}
      // Below it, somebody who has just signed up would find the application that was declined.
      onPress={() => (isSignedIn ? navigation.getParent()?.goBack() : leave())}
      analytics="OnboardingCreditBuilderDeniedCloseButton"
      testID="credit-builder-denied-screen"
      buttonTestID="credit-builder-onboarding-denied-screen-ok-button"
    />
  );
}

type EndingPageProps = {
  title: string;
  subtitle: string;
  onPress: () => void;
  analytics: string;
  testID: string;
  buttonTestID?: string;
};

const EndingPage = ({ onPress, analytics, buttonTestID, ...page }: EndingPageProps) => (
  <Confirmation
    {...page}
    icon="AccountSupport"
    product="CreditBuilder"
    footer={
      <Button
        color="productCreditBuilder"
        onPress={onPress}
        analytics={[analytics]}
        testID={buttonTestID ?? page.testID}
      >
        {templateTs1('okUpperCase')}
      </Button>
    }
  />
);

/** Asks whoever closes an application whether they mean it. */
export function CreditBuilderExitSpeedbumpModal({
  route: { params },
}: PropsOf<'CreditBuilderExitSpeedbumpModal'>) {
  const { goBack } = useNavigation();
  const leave = useLeaveCreditBuilder();
  return (
    <SpeedBumpModal
      isVisible
      header={templateTs1('onboardingExitSpeedbumpHeader')}
      product="CreditBuilder"
      primaryButton={templateTs1('exit')}
      secondaryButton={templateTs1('continue')}
      onPrimaryPress={() => leave(params?.hostScreen)}
      onSecondaryPress={goBack}
      testID="onboarding-exit-speedbump"
    />
  );
}
