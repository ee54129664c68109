import { selectIsRdcFeatureAvailable } from '@/core/bankingUser/bankingFeatureSelectors';
import { selectIsGrovaneMoneyServicesCustomer } from '@/core/bankingUser/bankingUserSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os/isWeb';
import type { TaskResult } from '../BalanceTask';
import { useTaskScreens } from '../useTaskScreens';
import { useCheckDepositScreen } from './useCheckDepositScreen';
import { useHasCashedCheck } from './useHasCashedCheck';
import '../strings';

const KEY = 'check-deposit-task-cell';

/** For customers who cash checks at Grovane and have never done it here. */
export function useCheckDepositTask(): TaskResult {
  const screen = useCheckDepositScreen();
  const { hasScreens, navigate } = useTaskScreens('MoveMoney', screen);
  const userId = useAppSelector(selectUserId);
  const canDeposit = useAppSelector(selectIsRdcFeatureAvailable);
  const cashesAtGrovane = useAppSelector(selectIsGrovaneMoneyServicesCustomer);
  const isEligible = hasScreens && !isWeb() && Boolean(userId) && canDeposit && cashesAtGrovane;
  const { hasCashedCheck, isLoading } = useHasCashedCheck({ skip: !isEligible });
  if (!isEligible || hasCashedCheck) return { isLoading };
  return {
    isLoading,
    task: {
      key: KEY,
      testID: KEY,
      header: templateTs1('checkDepositTaskHeader'),
      subheader: templateTs1('checkDepositTaskSubheader'),
      analytics: ['TaskButtonCheckDeposit'],
      onPress: () => navigate('MoveMoney', { screen }),
    },
  };
}
