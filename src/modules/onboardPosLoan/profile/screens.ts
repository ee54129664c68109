import { PosLoanOnboardingEditAddressScreenV2 } from '../homeAddress/PosLoanOnboardingEditAddressScreenV2';
import type { PosLoanPages } from '../screens';
import { PosLoanOnboardingContactInfoScreen } from './PosLoanOnboardingContactInfoScreen';
import { PosLoanOnboardingFirstLastNameScreen } from './PosLoanOnboardingFirstLastNameScreen';
import {
  PosLoanOnboardingIdentityScreen,
  PosLoanOnboardingSsnScreen,
} from './PosLoanOnboardingIdentityScreen';
import { PosLoanOnboardingStartApplicationScreen } from './PosLoanOnboardingStartApplicationScreen';
import { PosLoanOnboardingUnassociatedUserModal } from './PosLoanOnboardingUnassociatedUserModal';

/** Begins the application, and asks who applies. */
export const profileScreens: PosLoanPages = {
  PosLoanOnboardingStartApplicationScreen: {
    component: PosLoanOnboardingStartApplicationScreen,
    header: 'waiting',
    noWayBack: 'always',
  },
  PosLoanOnboardingFirstLastNameScreen: {
    component: PosLoanOnboardingFirstLastNameScreen,
    header: 'profile',
    noWayBack: 'always',
  },
  PosLoanOnboardingContactInfoScreen: {
    component: PosLoanOnboardingContactInfoScreen,
    header: 'profile',
  },
  PosLoanOnboardingIdentityScreen: {
    component: PosLoanOnboardingIdentityScreen,
    header: 'profile',
  },
  PosLoanOnboardingSsnScreen: { component: PosLoanOnboardingSsnScreen, header: 'profile' },
  PosLoanOnboardingEditHomeAddressScreenV2: {
    component: PosLoanOnboardingEditAddressScreenV2,
    header: 'closing',
  },
  PosLoanOnboardingUnassociatedUserModal: {
    component: PosLoanOnboardingUnassociatedUserModal,
    header: 'dialog',
    noWayBack: 'always',
  },
};
