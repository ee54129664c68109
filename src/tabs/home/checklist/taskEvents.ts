import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import type { LoadEventState } from '@/core/analytics/ScreenLoadMiddleware';
import type {
  BankingActivationChecklist,
  ChecklistTask,
  ChecklistTaskType,
} from '@/domain/activationChecklist/endpoints';

/** What analytics calls a press on each task's row. */
const CLICK_EVENTS: Record<ChecklistTaskType, string> = {
  funding: 'TaskButtonAddMoney',
  'additional-funding': 'TaskButtonAddMoney',
  'debit-funding': 'TaskButtonAddDebitCard',
  'activate-card': 'TaskButtonActivateCard',
  'add-native-card': 'TaskButtonDigitalWallet',
  'direct-deposit': 'TaskButtonDirectDeposit',
  'unlock-vantu-cash-plus': 'TaskButtonUnlockVantuCashPlus',
  'order-card': 'TaskButtonOrderCard',
  'activate-offer': 'TaskButtonActivateOffer',
  'redeem-offer': 'TaskButtonRedeemOffer',
  'make-a-purchase': 'TaskButtonMakeAPurchase',
  'create-savings-goal': 'TaskButtonCreateGoal',
  'enable-pay-autosave': 'TaskButtonEnablePayAutosave',
  'enroll-in-credit-insights': 'TaskButtonEnableCreditInsights',
  'switch-card-payments': 'TaskButtonSwitchCardPaymentsAppears',
};

const isKnown = (taskType: string): taskType is ChecklistTaskType =>
  Object.hasOwn(CLICK_EVENTS, taskType);

export const taskAnalyticsForType = (taskType: string): AnalyticsPair | undefined =>
  isKnown(taskType) ? [CLICK_EVENTS[taskType]] : undefined;

export const useChecklistLoadEvent = (isLoading: boolean, checklist?: BankingActivationChecklist) =>
  useLoadEvent('AccountActivationChecklist', loadStateOf(isLoading, checklist));

function loadStateOf(isLoading: boolean, checklist?: BankingActivationChecklist): LoadEventState {
  if (isLoading) return { status: 'loading' };
  return checklist?.tasks
    ? { status: 'loaded', properties: tasksThatAppear(checklist.tasks) }
    : { status: 'disabled' };
}

/** The tasks whose presence is reported when the checklist shows. */
const REPORTED_TASKS: Record<string, ChecklistTaskType[]> = {
  TaskButtonAddMoneyAppears: ['funding', 'additional-funding'],
  TaskButtonAddDebitMoneyAppears: ['debit-funding'],
  TaskButtonActivateCardAppears: ['activate-card'],
  TaskButtonDigitalWalletAppears: ['add-native-card'],
  TaskButtonDirectDepositAppears: ['direct-deposit'],
  TaskButtonUnlockVantuCashPlusAppears: ['unlock-vantu-cash-plus'],
  TaskButtonOrderCardAppears: ['order-card'],
  TaskButtonActivateOfferAppears: ['activate-offer'],
  TaskButtonMakeAPurchaseAppears: ['make-a-purchase'],
  TaskButtonCreateGoalAppears: ['create-savings-goal'],
  TaskButtonEnablePayAutosaveAppears: ['enable-pay-autosave'],
  TaskButtonSwitchCardPaymentsAppears: ['switch-card-payments'],
};

const tasksThatAppear = (tasks: ChecklistTask[]): Record<string, boolean> =>
  Object.fromEntries(
    Object.entries(REPORTED_TASKS).map(([property, types]) => [
      property,
      tasks.some(({ client_key }) => types.some((type) => type === client_key)),
    ]),
  );
