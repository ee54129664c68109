import { useIsFocused } from '@react-navigation/native';
import { selectFeatureUserCanViewDirectDepositCta } from '@/core/bankingUser/bankingFeatureSelectors';
import {
  selectBankingUserHasCompletedDirectDepositSetup,
  selectBankingUserIsPaycheckUser,
  selectBankingUserPartner,
} from '@/core/bankingUser/bankingUserSelectors';
import {
  useGetBankingUsersUserIdQuery,
  useGetUserUserIdFeaturesQuery,
} from '@/core/bankingUser/bankingUsersApi';
import {
  selectIsBankingActiveUser,
  selectIsCreditCardOnlyUser,
  selectIsCreditInsightsWalletUser,
  selectIsPayLaterUserWithoutDDA,
} from '@/core/enrollments/enrollmentSelectors';
import { useStringFlag } from '@/core/flags/stringFlags';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { TaskResult } from '../BalanceTask';
import { useTaskScreens } from '../useTaskScreens';
import { useGetDirectDepositRotatingHeader } from './useGetDirectDepositRotatingHeader';

const KEY = 'direct-deposit-task-cell';

/** Employees of Grovane arrange it with their employer, not here. */
const selectMaySetUp = (state: RootState) =>
  !selectBankingUserHasCompletedDirectDepositSetup(state) &&
  selectIsBankingActiveUser(state) &&
  selectFeatureUserCanViewDirectDepositCta(state) &&
  selectBankingUserPartner(state) !== 'GROVANE_ASSOCIATE';

const selectHasNoBankingFeatures = (state: RootState) =>
  selectIsCreditCardOnlyUser(state) ||
  selectIsCreditInsightsWalletUser(state) ||
  selectIsPayLaterUserWithoutDDA(state);

export function useGetDirectDepositTask(): TaskResult {
  const { hasScreens } = useTaskScreens('MoveMoney', 'DirectDeposit');
  const userId = useAppSelector(selectUserId);
  const isAway = !useIsFocused();
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const hasNoFeatures = useAppSelector(selectHasNoBankingFeatures);
  const user = useGetBankingUsersUserIdQuery({ userId }, { skip: isAway || !isBankingActive });
  const features = useGetUserUserIdFeaturesQuery({ userId }, { skip: isAway || hasNoFeatures });
  const text = useGetDirectDepositRotatingHeader();

  const maySetUp = useAppSelector(selectMaySetUp);
  const isPaycheckUser = useAppSelector(selectBankingUserIsPaycheckUser);
  const invitation = useStringFlag('direct-deposit-cta');
  const isHeldBack = invitation === 'hide' || (invitation === 'fallback' && isPaycheckUser);

  const isLoading = user.isLoading || features.isLoading || text.isLoading;
  if (!hasScreens || !maySetUp || isHeldBack) return { isLoading };
  const { header, subheader, onPress } = text;
  return {
    isLoading,
    task: {
      key: KEY,
      testID: KEY,
      header,
      subheader,
      analytics: ['TaskButtonDirectDeposit', { Header: header, Subheader: subheader }],
      onPress,
    },
  };
}
