import type { IconName } from 'vantu-ui/icons/icons';
import type { BankingTargets } from '../routes';

export type SaveBulletinId = 'direct-deposit' | 'savings-goal' | 'pay-autosave';

type SaveBulletinLook = {
  /** Under which it is kept that the customer has put the bulletin away. */
  dismissedMarker: string;
  /** Behind its button. */
  stack: keyof BankingTargets;
  screen?: string;
  icon: IconName;
  /** Keys of its texts. */
  header: string;
  body: string;
  button: string;
};

/** In the order in which they take turns. */
export const SAVE_BULLETINS: Record<SaveBulletinId, SaveBulletinLook> = {
  'direct-deposit': {
    dismissedMarker: 'SAVE_BULLETIN_DIRECT_DEPOSIT_DISMISSED',
    stack: 'MoveMoney',
    screen: 'DirectDeposit',
    icon: 'CashControlDirectDeposit',
    header: 'saveBulletinDirectDepositHeader',
    body: 'saveBulletinDirectDepositBody',
    button: 'saveBulletinDirectDepositButton',
  },
  'savings-goal': {
    dismissedMarker: 'SAVE_BULLETIN_SET_GOAL_DISMISSED',
    stack: 'SavePocket',
    icon: 'GoalsTarget',
    header: 'saveBulletinGoalHeader',
    body: 'saveBulletinGoalBody',
    button: 'saveBulletinGoalButton',
  },
  'pay-autosave': {
    dismissedMarker: 'SAVE_BULLETIN_PAY_AUTOSAVE_DISMISSED',
    stack: 'PaycheckAutosave',
    screen: 'PaycheckAutosaveLanding',
    icon: 'GenericPayAutosave',
    header: 'saveBulletinAutosaveHeader',
    body: 'saveBulletinAutosaveBody',
    button: 'saveBulletinAutosaveButton',
  },
};
