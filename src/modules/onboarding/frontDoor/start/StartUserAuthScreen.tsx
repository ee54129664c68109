import { StackActions, useNavigation } from '@react-navigation/native';
import { WaitingStep } from '@/components/onboarding/WaitingStep';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useHandleStartUserAuth } from '@/domain/onboarding/signUp/useHandleStartUserAuth';
import '../strings';

/** Makes a user of whoever has just proven a phone number. */
export function StartUserAuthScreen() {
  const navigation = useNavigation();
  const { handleStartUserAuth } = useHandleStartUserAuth();
  const start = async () => {
    const mustProveEmail = await handleStartUserAuth();
    if (mustProveEmail) navigation.dispatch(StackActions.replace('CompleteEmailPasswordless'));
    else navigation.dispatch(StackActions.replace('OnboardingDetermineUserStateScreen'));
  };
  return (
    <WaitingStep
      task={start}
      failedTitle={templateTs1('onboardingStartUserFailedTitle')}
      testID="onboarding-start-user"
    />
  );
}
