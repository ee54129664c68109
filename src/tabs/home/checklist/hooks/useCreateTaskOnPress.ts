import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { selectFeatureShowNewGoalsExperience } from '@/core/bankingUser/bankingFeatureSelectors';
import { useBankingUserPartner } from '@/core/bankingUser/useBankingUser';
import { hasRoute } from '@/core/navigation/hasRoute';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { useTransferNavigation } from '@/modules/moneyMovement/navigation/useTransferNavigation';
import { type ChecklistTaskRoutes, getChecklistTaskTarget } from '../rules/taskTargets';

/** Employees of these partners set up direct deposit with their employer. */
const EMPLOYER_PAGES = new Map([
  ['GROVANE_ASSOCIATE', config.DIRECT_DEPOSIT_GROVANE_ASSOCIATE],
  ['GROVANE_TESSEL', config.DIRECT_DEPOSIT_GROVANE_TESSEL],
]);

const FUNDING = ['funding', 'additional-funding'];
const DIRECT_DEPOSIT = ['direct-deposit', 'unlock-vantu-cash-plus'];

/** Gives what a press on a task's row does, if anything: the checklist closes and the task opens. */
export function useCreateTaskOnPress() {
  const navigation = useNavigation<NavigationProp<ChecklistTaskRoutes>>();
  const partner = useBankingUserPartner();
  const hasNewGoals = useAppSelector(selectFeatureShowNewGoalsExperience);
  const { navToTransfer, canTransfer } = useTransferNavigation({
    transferType: 'external-to-pocket',
  });

  const closeThen = (open: () => void) => () => {
    navigation.goBack();
    open();
  };

  return (taskType: string): (() => void) | undefined => {
    if (taskType === 'make-a-purchase') return () => {};
    const employerPage = DIRECT_DEPOSIT.includes(taskType) && EMPLOYER_PAGES.get(partner ?? '');
    if (employerPage) return () => openUrlInBrowser(employerPage);
    if (FUNDING.includes(taskType)) return canTransfer ? closeThen(navToTransfer) : undefined;
    const target = getChecklistTaskTarget(taskType, { hasNewGoals });
    if (!target || !hasRoute(navigation, target[0], target[1].screen)) return undefined;
    return closeThen(() => navigation.navigate(...target));
  };
}
