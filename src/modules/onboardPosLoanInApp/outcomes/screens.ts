import type { InAppLoanPages } from '../screens';
import {
  PosLoanExitSpeedbumpModal,
  PosLoanOnboardingSessionExpiredModal,
  PosLoanOnboardingUnassociatedUserModal,
} from './dialogs';
import { PosLoanOutcomeScreen } from './PosLoanOutcomeScreen';

const outcome = {
  component: PosLoanOutcomeScreen,
  header: 'ending',
  backgroundColor: 'backgroundPrimary',
  noWayBack: 'always',
} as const;

/** How an application ends, or is left. */
export const outcomeScreens: InAppLoanPages = {
  PosLoanInAppPrequalDeniedScreen: outcome,
  PosLoanPrequalDeniedScreen: outcome,
  PosLoanOnboardingApplicationDeniedScreen: outcome,
  PosLoanOnboardingSystemErrorScreen: outcome,
  PosLoanInAppPrequalOnboardingSystemErrorScreen: outcome,
  // For a lender that is closed to partners' shoppers. They are told so in the partner's own flow by now.
  PosLoanUnavailableScreen: outcome,
  PosLoanOnboardingUnavailableScreen: outcome,
  PosLoanOnboardingSessionExpiredModal: {
    component: PosLoanOnboardingSessionExpiredModal,
    header: 'dialog',
    noWayBack: 'always',
  },
  PosLoanOnboardingUnassociatedUserModal: {
    component: PosLoanOnboardingUnassociatedUserModal,
    header: 'dialog',
    noWayBack: 'always',
  },
  PosLoanExitSpeedbumpModal: { component: PosLoanExitSpeedbumpModal, header: 'dialog' },
};
