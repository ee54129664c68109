import type { NavigatorScreenParams } from '@react-navigation/native';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';

/** The screens behind the tasks, as the checklist opens them. */
export type ChecklistTaskRoutes = {
  DebitCard: NavigatorScreenParams<{
    AddDebitCardScreen: {
      role: 'BOTH';
      isDebitOCT: true;
      transferType: TransferType;
      isActivationChecklistFlow: true;
    };
  }>;
  CardActivation: NavigatorScreenParams<{ ActivateCard: undefined }>;
  MoveMoney: NavigatorScreenParams<{ DirectDeposit: Record<string, never> }>;
  ConfirmPermanentCard: NavigatorScreenParams<{ ConfirmPermanentCardAddress: undefined }>;
  Rewards: NavigatorScreenParams<{ RewardsOffersScreen: Record<string, never> }>;
  SavePocket: NavigatorScreenParams<{
    SavePocketGoalName: undefined;
    CreateSavePocket: Record<string, never>;
  }>;
  PaycheckAutosave: NavigatorScreenParams<{ PaycheckAutosaveLanding: undefined }>;
  CrossSell: NavigatorScreenParams<{ ActivateCreditInsights: undefined }>;
  CardSwitcher: NavigatorScreenParams<{ CardSwitcherInterstitial: undefined }>;
};

type Stack = keyof ChecklistTaskRoutes;
export type ChecklistTarget = { [Name in Stack]: [Name, ChecklistTaskRoutes[Name]] }[Stack];

const DIRECT_DEPOSIT: ChecklistTarget = ['MoveMoney', { screen: 'DirectDeposit', params: {} }];
const OFFERS: ChecklistTarget = ['Rewards', { screen: 'RewardsOffersScreen', params: {} }];

const TARGETS = new Map<string, ChecklistTarget>([
  [
    'debit-funding',
    [
      'DebitCard',
      {
        screen: 'AddDebitCardScreen',
        params: {
          role: 'BOTH',
          isDebitOCT: true,
          transferType: 'debit-card-to-pocket',
          isActivationChecklistFlow: true,
        },
      },
    ],
  ],
  ['activate-card', ['CardActivation', { screen: 'ActivateCard' }]],
  ['direct-deposit', DIRECT_DEPOSIT],
  ['unlock-vantu-cash-plus', DIRECT_DEPOSIT],
  ['order-card', ['ConfirmPermanentCard', { screen: 'ConfirmPermanentCardAddress' }]],
  ['activate-offer', OFFERS],
  ['redeem-offer', OFFERS],
  ['enable-pay-autosave', ['PaycheckAutosave', { screen: 'PaycheckAutosaveLanding' }]],
  ['enroll-in-credit-insights', ['CrossSell', { screen: 'ActivateCreditInsights' }]],
  ['switch-card-payments', ['CardSwitcher', { screen: 'CardSwitcherInterstitial' }]],
]);

/** Where a task leads; nowhere for one that opens no screen of its own. */
export function getChecklistTaskTarget(
  taskType: string,
  { hasNewGoals }: { hasNewGoals: boolean },
): ChecklistTarget | undefined {
  if (taskType !== 'create-savings-goal') return TARGETS.get(taskType);
  return hasNewGoals
    ? ['SavePocket', { screen: 'SavePocketGoalName' }]
    : ['SavePocket', { screen: 'CreateSavePocket', params: {} }];
}
