import type { PosLoanPages } from '../screens';
import { PosLoanExitSpeedbumpModal } from './PosLoanExitSpeedbumpModal';
import { PosLoanOnboardingSessionExpiredModal } from './PosLoanOnboardingSessionExpiredModal';

export const sessionScreens: PosLoanPages = {
  PosLoanExitSpeedbumpModal: { component: PosLoanExitSpeedbumpModal, header: 'dialog' },
  PosLoanOnboardingSessionExpiredModal: {
    component: PosLoanOnboardingSessionExpiredModal,
    header: 'dialog',
    noWayBack: 'always',
  },
};
