import { WalletEcomOnboardingConfirmProfileScreen } from '../checkout/profile/ProfileScreens';
import type { WalletOnboardingScreens } from '../stack/screens';
import { CrewlineUserScreen } from './endings/CrewlineUserScreen';
import { OnboardingTamloWebApplicationApprovedScreen } from './endings/OnboardingTamloWebApplicationApprovedScreen';
import { ConfirmProfileScreen } from './profile/ConfirmProfileScreen';
import {
  PromptEmailScreen,
  PromptFirstLastNameScreen,
  PromptHomeAddressEditScreen,
  PromptHomeAddressSearchScreen,
} from './profile/PromptScreens';
import { WalletOnboardingConfirmProfileScreen } from './profile/WalletOnboardingConfirmProfileScreen';
import { WalletExistingAccountScreen } from './proof/WalletExistingAccountScreen';
import { WalletSetPasscodeScreen } from './proof/WalletSetPasscodeScreen';
import { WalletOnboardingStartPhonePasswordlessScreen } from './start/WalletOnboardingStartPhonePasswordlessScreen';
import { WalletOrganicOnboardingFirstLastNameScreen } from './start/WalletOrganicOnboardingFirstLastNameScreen';
import { WalletOrganicOnboardingWelcomeInterstitialScreen } from './start/WalletOrganicOnboardingWelcomeInterstitialScreen';
import { WalletStartUserScreen } from './start/WalletStartUserScreen';

/** From the choice of the wallet, before anything is known. */
const fromFrontDoor: WalletOnboardingScreens = {
  WalletOrganicOnboardingWelcomeInterstitialScreen: {
    component: WalletOrganicOnboardingWelcomeInterstitialScreen,
    header: 'pageWithBack',
  },
  WalletOrganicOnboardingFirstLastNameScreen: {
    component: WalletOrganicOnboardingFirstLastNameScreen,
    header: 'step',
  },
  WalletOnboardingConfirmProfileScreen: {
    component: WalletOnboardingConfirmProfileScreen,
    header: 'step',
  },
  WalletOnboardingSetPasscodeScreenV2: { component: WalletSetPasscodeScreen, header: 'own' },
};

/** For those of whom something is known: only the rest is asked for. */
const fromWhatIsKnown: WalletOnboardingScreens = {
  WalletOnboardingStartPhonePasswordlessScreen: {
    component: WalletOnboardingStartPhonePasswordlessScreen,
    header: 'checkout',
  },
  WalletStartUser: { component: WalletStartUserScreen, header: 'page' },
  CrewlineStartUserScreen: { component: WalletStartUserScreen, header: 'page' },
  WalletPromptFirstLastName: { component: PromptFirstLastNameScreen, header: 'prompt' },
  WalletPromptEmail: { component: PromptEmailScreen, header: 'prompt' },
  WalletPromptHomeAddressSearch: { component: PromptHomeAddressSearchScreen, header: 'prompt' },
  WalletPromptHomeAddressEdit: { component: PromptHomeAddressEditScreen, header: 'prompt' },
  WalletConfirmProfile: { component: ConfirmProfileScreen, header: 'prompt' },
  WalletOnboardingSetPasscodeScreen: { component: WalletSetPasscodeScreen, header: 'own' },
};

/** The second version, which shows all that is known on one page. */
const secondVersion: WalletOnboardingScreens = {
  WalletStartUserV2: { component: WalletStartUserScreen, header: 'page' },
  WalletConfirmProfileV2: { component: WalletEcomOnboardingConfirmProfileScreen, header: 'step' },
};

/** For customers who come on their own, or from the workplace product. */
export const organicScreens: WalletOnboardingScreens = {
  ...fromFrontDoor,
  ...fromWhatIsKnown,
  ...secondVersion,
  WalletOnboardingEnterPasscodeScreen: { component: WalletExistingAccountScreen, header: 'page' },
  /** The shared onboarding ends here. */
  WalletOrganicOnboardingSetPasscodeScreen: { component: WalletSetPasscodeScreen, header: 'own' },
  OnboardingTamloWebApplicationApprovedScreen: {
    component: OnboardingTamloWebApplicationApprovedScreen,
    header: 'ending',
  },
  CrewlineUserScreen: { component: CrewlineUserScreen, header: 'own' },
};
