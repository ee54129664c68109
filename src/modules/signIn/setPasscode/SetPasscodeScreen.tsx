import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PasscodeChoicePage } from '@/components/codeEntry/passcode/PasscodeChoicePage';
import { use2StepSetAuth0PasscodeForm } from '@/components/codeEntry/passcode/use2StepSetAuth0PasscodeForm';
import { useBackToWelcomeDialog } from '@/components/codeEntry/useBackToWelcomeDialog';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { baseLogger } from '@/core/logger/baseLogger';
import { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { selectApplicationStatus } from '@/core/onboarding/onboardingSelectors';
import { useAppStore } from '@/core/store/hooks';
import { enableInterstitialCrossSellScreenFeatureExperience } from '@/core/store/slices/appSlice';
import type { SignInRoutes } from '../routes';
import { useRouteByUserStatus } from '../useRouteByUserStatus';

const logger = baseLogger.extend('Onboarding');

type Props = NativeStackScreenProps<SignInRoutes, 'SetPasscode'>;

export function SetPasscodeScreen({ route }: Props) {
  const form = use2StepSetAuth0PasscodeForm({
    onSuccess: useRouteByUserStatus({
      logger,
      done: 'passcode set',
      wasSigningUp: route.params?.inAccountRecovery,
      onAccountReady: useOfferDirectDeposit(),
    }),
    onError: useBackToWelcomeDialog('SetPasscodeScreenErrorModal'),
  });
  return <PasscodeChoicePage {...form} />;
}

/** Whoever has just opened a checking account is asked at home whether to have their pay sent there. */
function useOfferDirectDeposit() {
  const { dispatch, getState } = useAppStore();
  return () => {
    const isNew = selectApplicationStatus(getState()) === ApplicationStatus.Approved;
    if (!isNew || !selectIsBankingActiveUser(getState())) return;
    const name = 'ONBOARDING_DD_INTERSTITIAL_CROSS_SELL';
    dispatch(enableInterstitialCrossSellScreenFeatureExperience({ name }));
  };
}
