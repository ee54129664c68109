import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  getAddMoneyFeatureAvailability,
  getMoveMoneyFeatureAvailability,
} from '@/domain/banking/availability/availabilityFlags';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import type { PocketType } from '@/domain/banking/endpoints';
import { selectFeatureBankingDownStateAvailabilityEnabled } from '@/domain/bankingUser/bankingFeatureSelectors';
import { useIsJHookLiteUser } from '@/domain/bankingUser/useIsJHookLiteUser';
import type { CashControlRoutes } from '@/domain/cashControl/cashControlRoutes';
import { isAutomaticSavingPocketType } from '@/domain/transfers/accounts/accountKinds';
import { createUuid } from '@/platform/createUuid';
import './strings';

export type MoneyMovementButton = {
  testID: string;
  analytics: AnalyticsPair;
  color: ButtonColor;
  onPress: () => void;
  skeleton: boolean;
  text: string;
};

type Pocket = { balance: number; accountId: string; pocketType?: PocketType; isLoading: boolean };

/** The ways to add money to a pocket and to move it on; one that isn't open to the customer is absent. */
export function useMoneyMovementActionButtons(pocket: Pocket) {
  const { balance, accountId, pocketType, isLoading } = pocket;
  const navigation = useNavigation<NavigationProp<CashControlRoutes>>();
  const hasDownState = useAppSelector(selectFeatureBankingDownStateAvailabilityEnabled);
  const { flags, isMoneyMovementUIFeaturesBlocked } = useBankingFeaturesAvailability();
  const { isJHookLiteUser, isLoading: isLiteLoading } = useIsJHookLiteUser();
  if (isMoneyMovementUIFeaturesBlocked || isJHookLiteUser) return {};

  const skeleton = isLoading || isLiteLoading;
  const canAdd =
    getAddMoneyFeatureAvailability(hasDownState, flags) &&
    (skeleton || !isAutomaticSavingPocketType(pocketType));
  const canMove = getMoveMoneyFeatureAvailability(hasDownState, flags) && (skeleton || balance > 0);

  const firstButton: MoneyMovementButton = {
    testID: 'money-movement-action-button-add-money',
    analytics: ['MoneyMovementActionButtonAddMoney'],
    color: canMove ? 'gray' : 'productCash',
    text: templateTs1('addMoneyButton'),
    skeleton,
    onPress: () =>
      navigation.navigate('MoveMoney', {
        screen: 'AddMoney',
        params: {
          transferType: 'debit-card-to-pocket',
          fromAccountId: '',
          toAccountId: accountId,
          idempotencyKey: createUuid(),
        },
      }),
  };
  const secondButton: MoneyMovementButton = {
    testID: 'money-movement-action-button-move-money',
    analytics: ['MoneyMovementActionButtonMoveMoney'],
    color: 'gray',
    text: templateTs1('moveMoneyButton'),
    skeleton,
    onPress: () =>
      navigation.navigate('MoveMoney', {
        screen: 'TransferMoney',
        params: {
          transferType: 'pocket-to-pocket',
          fromAccountId: accountId,
          toAccountId: '',
          idempotencyKey: createUuid(),
        },
      }),
  };
  return {
    firstButton: canAdd ? firstButton : undefined,
    secondButton: canMove ? secondButton : undefined,
  };
}
