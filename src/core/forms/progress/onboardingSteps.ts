/** The screens that count as steps of an application, in order, for each flow. */
export const ONBOARDING_STEPS_V2 = {
  banking: {
    validStepScreens: [
      'OnboardingHomeAddressSearchScreen',
      'OnboardingEditHomeAddressScreen',
      'HomeAddressConfirmationScreen',
      'IdentityScreen',
    ],
  },
  walletV2: { validStepScreens: ['WalletConfirmProfileV2', 'WalletSetPasscodeV2'] },
  loans: { validStepScreens: [] },
  creditBuilder: { validStepScreens: [] },
  ddaCrossSell: { validStepScreens: [] },
  preFrontDoor: { validStepScreens: ['FirstLastNameScreen', 'EmailScreen'] },
  common: { validStepScreens: [] },
} as const satisfies Record<string, { validStepScreens: readonly string[] }>;
