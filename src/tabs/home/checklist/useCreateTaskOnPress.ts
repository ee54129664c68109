import { useNavigation } from '@react-navigation/native';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import type { Target } from '@/core/navigation/Target';
import { useOpener } from '@/core/navigation/useOpenRoute';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { selectCardToAddToWallet } from '@/domain/banking/debitCardSelectors';
import { selectFeatureShowNewGoalsExperience } from '@/domain/bankingUser/bankingFeatureSelectors';
import { useBankingUserPartner } from '@/domain/bankingUser/useBankingUser';
import { useTransferNavigation } from '@/domain/transfers/useTransferNavigation';

/** Employees of these partners set up direct deposit with their employer. */
const EMPLOYER_PAGES = new Map([
  ['GROVANE_ASSOCIATE', config.DIRECT_DEPOSIT_GROVANE_ASSOCIATE],
  ['GROVANE_TESSEL', config.DIRECT_DEPOSIT_GROVANE_TESSEL],
]);

const FUNDING_TASKS = ['funding', 'additional-funding'];
const DIRECT_DEPOSIT_TASKS = ['direct-deposit', 'unlock-vantu-cash-plus'];

/** Gives what a press on a task's row does, if anything: the checklist closes and the task opens. */
export function useCreateTaskOnPress() {
  const navigation = useNavigation();
  const getOpen = useOpener();
  const partner = useBankingUserPartner();
  const hasNewGoals = useAppSelector(selectFeatureShowNewGoalsExperience);
  const cardForPhone = useAppSelector(selectCardToAddToWallet)?.card_id;
  const { navToTransfer } = useTransferNavigation({
    transferType: 'external-to-pocket',
  });

  const closeThen = (open: () => void) => () => {
    navigation.goBack();
    open();
  };

  return (taskType: string): (() => void) | undefined => {
    if (taskType === 'make-a-purchase') return () => {};
    const employerPage =
      DIRECT_DEPOSIT_TASKS.includes(taskType) && EMPLOYER_PAGES.get(partner ?? '');
    if (employerPage) return () => openUrlInBrowser(employerPage);
    if (FUNDING_TASKS.includes(taskType)) return closeThen(navToTransfer);
    const target = getChecklistTaskTarget(taskType, { hasNewGoals, cardForPhone });
    const open = target && getOpen(target);
    return open && closeThen(open);
  };
}

const DIRECT_DEPOSIT: Target = ['MoveMoney', { screen: 'DirectDeposit' }];
const OFFERS: Target = ['Rewards', { screen: 'RewardsOffersScreen' }];

const TARGETS = new Map<string, Target>([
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
function getChecklistTaskTarget(
  taskType: string,
  { hasNewGoals, cardForPhone }: { hasNewGoals: boolean; cardForPhone?: string },
): Target | undefined {
  if (taskType === 'add-native-card') {
    return cardForPhone
      ? ['Card', { screen: 'AddToWallet', params: { cardId: cardForPhone } }]
      : undefined;
  }
  if (taskType !== 'create-savings-goal') return TARGETS.get(taskType);
  return hasNewGoals
    ? ['SavePocket', { screen: 'SavePocketGoalName' }]
    : ['SavePocket', { screen: 'CreateSavePocket' }];
}
