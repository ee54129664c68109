import type { AuthForOnboardingParams } from '@/components/onboarding/auth/routes';
import type { FormAddress } from '@/core/forms/address/addressShapes';

type EditMode = { editMode?: boolean } | undefined;

/** For shoppers whom the partner's checkout hands over. */
type CheckoutRoutes = {
  WalletEcomOnboardingLandingScreen: undefined;
  WalletEcomOnboardingEnterPasscodeScreen: undefined;
  WalletEcomOnboardingVerifySSNScreen: undefined;
  WalletEcomOnboardingFirstLastNameScreen: undefined;
  WalletEcomOnboardingContactInfoScreen: { firstName: string; lastName: string };
  WalletEcomOnboardingConfirmProfileScreen: undefined;
  WalletEcomOnboardingSSNDOBScreen: {
    homeAddress: FormAddress;
    email: string;
    firstName: string;
    lastName: string;
  };
  WalletEcomOnboardingSetPasscodeScreen: undefined;
  WalletEcomOnboardingAddCardScreen: undefined;
  WalletDetermineOnboardedUserState: undefined;
  WalletEcomDeniedScreen: undefined;
  WalletSpendDownDeniedScreen: undefined;
  /** `eventName` is what the checkout hears in place of "the customer cancelled". */
  WalletEcomExitSpeedBumpModal: { eventName?: string } | undefined;
};

/** For those who prove their phone number in this stack, and prove who they are after it. */
type ProofRoutes = {
  WalletOnboardingStartPhonePasswordlessScreen: undefined;
  WalletStartUser: undefined;
  WalletOnboardingEnterPasscodeScreen: undefined;
  WalletOnboardingSetPasscodeScreen: undefined;
};

/** For customers who come on their own. */
type OrganicRoutes = {
  WalletOrganicOnboardingWelcomeInterstitialScreen: undefined;
  WalletOrganicOnboardingFirstLastNameScreen: undefined;
  WalletOnboardingConfirmProfileScreen: undefined;
  WalletOnboardingSetPasscodeScreenV2: undefined;
  WalletOrganicOnboardingSetPasscodeScreen: undefined;
  OnboardingTamloWebApplicationApprovedScreen: undefined;
};

/** For colleagues whom the workplace product sends. */
type CrewlineRoutes = {
  CrewlineStartUserScreen: undefined;
  CrewlineUserScreen: { isExistingUser?: boolean } | undefined;
};

/** For everybody whose application isn't decided at once. */
type ReviewRoutes = { WalletInReviewScreen: undefined };

/** What an application still lacks, asked for one by one, and corrected one by one. */
type ProfileRoutes = {
  WalletPromptFirstLastName: EditMode;
  WalletPromptEmail: EditMode;
  WalletPromptHomeAddressSearch: EditMode;
  WalletPromptHomeAddressEdit: { editMode?: boolean; address?: FormAddress };
  WalletConfirmProfile: undefined;
  WalletStartUserV2: undefined;
  WalletConfirmProfileV2: undefined;
};

export type WalletOnboardingRoutes = CheckoutRoutes &
  ProofRoutes &
  OrganicRoutes &
  CrewlineRoutes &
  ProfileRoutes &
  ReviewRoutes & { AuthForOnboarding: AuthForOnboardingParams };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends WalletOnboardingRoutes {}
  }
}
