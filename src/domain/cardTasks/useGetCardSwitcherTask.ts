/*
 * Suggests using the card for subscriptions, judged from store selectors and the platform alone.
 * It starts no request, so it reports isLoading false in both outcomes, and whether there is a
 * card depends on what the store holds already.
 */
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectActiveOrBlockedCard } from '@/domain/banking/debitCardSelectors';
import { selectFeatureCardSwitchingEnabled } from '@/domain/bankingUser/bankingFeatureSelectors';
import {
  selectBankingUserIsCardSwitchingOnboardingCompleted,
  selectIsBankingLiteUser,
} from '@/domain/bankingUser/bankingUserSelectors';
import { isWeb } from '@/platform/os';
import type { CardTaskResult } from './CardTask';
import './strings';

const KEY = 'card-switcher-task-cell';

/** For customers who were never where merchants are given a card. */
export function useGetCardSwitcherTask(): CardTaskResult {
  const canSwitch = useAppSelector(selectFeatureCardSwitchingEnabled);
  const isIntroduced = useAppSelector(selectBankingUserIsCardSwitchingOnboardingCompleted);
  const isLiteCustomer = useAppSelector(selectIsBankingLiteUser);
  const hasCard = useAppSelector(selectActiveOrBlockedCard) !== undefined;
  // Prepared before the early return below, since hooks must be called in the same order at each
  // render.
  const onPress = useOpenRoute('CardSwitcher', { screen: 'CardSwitcherInterstitial' });
  // One failing condition is enough to withhold the task: a customer with the feature and a card
  // gets none once the onboarding is completed, or as a lite customer.
  const isOffered = canSwitch && !isWeb() && !isIntroduced && hasCard && !isLiteCustomer;
  if (!isOffered) return { isLoading: false };
  return {
    isLoading: false,
    task: {
      key: KEY,
      testID: KEY,
      header: templateTs1('switchYourPaymentsToVantu'),
      subheader: templateTs1('addVantuAsDefault'),
      analytics: ['CardSwitchSettings'],
      onPress,
    },
  };
}
