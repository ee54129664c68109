import { WalletConfirmProfileScreenV2 } from '../checkout/profile/ProfileScreens';
import { ORGANIC_STEPS, type WalletOnboardingScreens } from '../stack/screens';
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
    header: 'page',
    keepsNothing: true,
  },
  WalletOrganicOnboardingFirstLastNameScreen: {
    component: WalletOrganicOnboardingFirstLastNameScreen,
    header: 'step',
    step: ORGANIC_STEPS.name,
    keepsNothing: true,
  },
  WalletOnboardingConfirmProfileScreen: {
    component: WalletOnboardingConfirmProfileScreen,
    header: 'step',
    step: ORGANIC_STEPS.contact,
  },
  WalletOnboardingSetPasscodeScreenV2: {
    component: WalletSetPasscodeScreen,
    header: 'own',
    step: ORGANIC_STEPS.passcode,
    noWayBack: 'always',
  },
};

/** For those of whom something is known: only the rest is asked for. */
const fromWhatIsKnown: WalletOnboardingScreens = {
  WalletOnboardingStartPhonePasswordlessScreen: {
    component: WalletOnboardingStartPhonePasswordlessScreen,
    header: 'checkout',
    noWayBack: 'always',
  },
  WalletStartUser: { component: WalletStartUserScreen, header: 'waiting', noWayBack: 'always' },
  CrewlineStartUserScreen: {
    component: WalletStartUserScreen,
    header: 'waiting',
    noWayBack: 'always',
  },
  WalletPromptFirstLastName: {
    component: PromptFirstLastNameScreen,
    header: 'page',
    noWayBack: 'alone',
  },
  WalletPromptEmail: { component: PromptEmailScreen, header: 'page', noWayBack: 'alone' },
  WalletPromptHomeAddressSearch: {
    component: PromptHomeAddressSearchScreen,
    header: 'page',
    noWayBack: 'alone',
  },
  WalletPromptHomeAddressEdit: {
    component: PromptHomeAddressEditScreen,
    header: 'page',
    noWayBack: 'alone',
  },
  WalletConfirmProfile: { component: ConfirmProfileScreen, header: 'page', noWayBack: 'alone' },
  WalletOnboardingSetPasscodeScreen: {
    component: WalletSetPasscodeScreen,
    header: 'own',
    noWayBack: 'always',
  },
};

/** The second version, which shows all that is known on one page. */
const secondVersion: WalletOnboardingScreens = {
  WalletStartUserV2: { component: WalletStartUserScreen, header: 'waiting', noWayBack: 'always' },
  WalletConfirmProfileV2: {
    component: WalletConfirmProfileScreenV2,
    header: 'step',
    step: ORGANIC_STEPS.contact,
    noWayBack: 'alone',
  },
};

/** For customers who come on their own, or from the workplace product. */
export const organicScreens: WalletOnboardingScreens = {
  ...fromFrontDoor,
  ...fromWhatIsKnown,
  ...secondVersion,
  WalletOnboardingEnterPasscodeScreen: {
    component: WalletExistingAccountScreen,
    header: 'step',
    noWayBack: 'always',
  },
  /** The shared onboarding ends here. */
  WalletOrganicOnboardingSetPasscodeScreen: {
    component: WalletSetPasscodeScreen,
    header: 'own',
    noWayBack: 'always',
  },
  OnboardingTamloWebApplicationApprovedScreen: {
    component: OnboardingTamloWebApplicationApprovedScreen,
    header: 'ending',
    noWayBack: 'always',
  },
  CrewlineUserScreen: { component: CrewlineUserScreen, header: 'own', noWayBack: 'always' },
};
