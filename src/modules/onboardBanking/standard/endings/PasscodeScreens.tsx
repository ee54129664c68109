import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PasscodeLoginPage } from '@/components/codeEntry/passcode/PasscodeLoginPage';
import { ApplicationTitle } from '@/components/onboarding/ApplicationTitle';
import { SetPasscodeInOnboardingBaseScreen } from '@/components/onboarding/auth/SetPasscodeInOnboardingBaseScreen';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { setAppMode } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { OnboardBankingRoutes } from '../../routes';
import { TEST_IDS } from '../testIds';
import { useEnterBankingApp } from './useEnterBankingApp';
import '@/components/onboarding/auth/strings';
import '../strings';

type Props = NativeStackScreenProps<OnboardBankingRoutes, 'OnboardBankingSetPasscode'>;

export function OnboardBankingSetPasscodeScreen({ route }: Props) {
  const { skipPollBankingEnrollment = false } = route.params ?? {};
  const dispatch = useAppDispatch();
  const getHasAccount = useLazySelector(selectIsBankingActiveUser);
  const enterApp = useEnterBankingApp();
  return (
    <SetPasscodeInOnboardingBaseScreen
      onSetPasscodeSuccess={async () => {
        // Whoever has the account by now is shown what to do with it first.
        if (getHasAccount()) dispatch(setAppMode('postBankingOnboarding'));
        await enterApp({ isOpen: skipPollBankingEnrollment });
      }}
      HeaderTitle={ApplicationTitle}
      testIDBase="onboard-banking"
    />
  );
}

/** For who chose a passcode in an earlier try, which ended before the account was open. */
export function OnboardBankingEnterPasscodeScreen() {
  const enterApp = useAsyncLoader(useEnterBankingApp(), {
    variant: 'opaque',
    loadingText: {
      title: templateTs1('onboardingAccountOpeningTitle'),
      subtitle: templateTs1('onboardingAccountOpeningSubtitle'),
    },
  });
  return (
    <PasscodeLoginPage
      title={templateTs1('onboardBankingEnterPasscodeTitle')}
      subtitle={templateTs1('onboardBankingEnterPasscodeSubtitle')}
      onSignedIn={() => enterApp()}
      product="Cash"
      testID={TEST_IDS.ENTER_PASSCODE}
    />
  );
}
