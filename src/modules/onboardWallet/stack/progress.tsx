import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { NavigationPageIndicator } from 'vantu-ui/molecules/NavigationPageIndicator';
import { useStepOfRoute } from '@/components/onboarding/useStepOfRoute';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import {
  selectIsWelcomeScreenEntryPoint,
  selectTamloEntryPoint,
} from '@/core/onboarding/onboardingSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import {
  selectWalletEcomIsPrefill,
  selectWalletOnboardingProgressStep,
  updateWalletOnboardingProgressStep,
} from '@/domain/wallet/tamloSlice';
import type { WalletOnboardingRoutes } from '../routes';
import '../strings';

type Situation = {
  isInCheckout: boolean;
  /** The partner told who the shopper is, who only looks it over. */
  isPrefilled?: boolean;
  /** Tax id and birth date are asked for as well. */
  asksForIdentity: boolean;
  /** The phone number was proven on the welcome screen already. */
  hasProvenNumber: boolean;
};

/** The pages that count as steps, in their order; the code of the phone number is one of them. */
export function getProgressSteps(situation: Situation): (keyof WalletOnboardingRoutes)[] {
  const { isInCheckout, isPrefilled, asksForIdentity, hasProvenNumber } = situation;
  if (!isInCheckout) {
    return [
      'WalletOrganicOnboardingFirstLastNameScreen',
      ...(hasProvenNumber ? [] : (['WalletOnboardingStartPhonePasswordlessScreen'] as const)),
      'WalletOnboardingConfirmProfileScreen',
      'WalletOnboardingSetPasscodeScreenV2',
    ];
  }
  return [
    ...(isPrefilled
      ? (['WalletEcomOnboardingConfirmProfileScreen'] as const)
      : ([
          'WalletEcomOnboardingFirstLastNameScreen',
          'WalletEcomOnboardingContactInfoScreen',
        ] as const)),
    ...(asksForIdentity ? (['WalletEcomOnboardingSSNDOBScreen'] as const) : []),
    'WalletEcomOnboardingSetPasscodeScreen',
    'WalletEcomOnboardingAddCardScreen',
  ];
}

/** Whether a shopper is asked for tax id and birth date, which a restricted profile never is. */
export function useAsksForIdentity(): boolean {
  const isExperiment = useBooleanFlag('wallet-collect-ssn-dob-experiment') === true;
  // Nobody's profile can be read before the sign-in.
  const isSignedIn = useAppSelector(({ session }) => session.session !== undefined);
  const { data: profile } = useGetProfileUser({ skip: !isExperiment || !isSignedIn });
  return isExperiment && profile?.pii_update_status !== 'RESTRICTED';
}

/** The title over the steps, with how far the newcomer has come. */
export function WalletOnboardingProgressBar() {
  const dispatch = useAppDispatch();
  const steps = getProgressSteps({
    isInCheckout: useAppSelector(selectTamloEntryPoint) === 'ecom',
    isPrefilled: useAppSelector(selectWalletEcomIsPrefill),
    asksForIdentity: useAsksForIdentity(),
    hasProvenNumber: useAppSelector(selectIsWelcomeScreenEntryPoint),
  });
  const currentStep = useStepOfRoute({
    steps: Object.fromEntries(steps.map((route, index) => [route, index])),
    stored: useAppSelector(selectWalletOnboardingProgressStep),
    store: (step) => dispatch(updateWalletOnboardingProgressStep(step)),
  });
  return (
    <Box alignItems="center">
      <WalletOnboardingHeaderTitle />
      <NavigationPageIndicator
        currentStep={currentStep}
        totalSteps={steps.length}
        product="Wallet"
        testID="wallet-onboarding-progress-bar"
      />
    </Box>
  );
}

export function WalletOnboardingHeaderTitle() {
  const isInCheckout = useAppSelector(selectTamloEntryPoint) === 'ecom';
  return (
    <Text
      accessibilityRole="header"
      variant="title-xs-regular-corvel"
      color="contentPrimary"
      numberOfLines={1}
      marginVertical="xs"
      testID="wallet-onboarding-header-title"
    >
      {templateTs1(isInCheckout ? 'tamloWallet' : 'vantuWalletFrontDoorHeader')}
    </Text>
  );
}
