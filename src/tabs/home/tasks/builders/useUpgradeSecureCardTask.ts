/*
 * Offers the builder card to adults with active banking while its flag is on, once their list of
 * cards shows that they don't have it. The cards are fetched only if the other conditions hold. A
 * list that is loading or has failed offers nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { selectIsTamloUserOverEighteen } from '@/core/profile/selectIsTamloUserOverEighteen';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import { BUILDER_CARD } from '@/domain/banking/debitCards';
import type { TaskResult } from '../BalanceTask';
import '../strings';

export const useIsUpgradeBuilderCardEnabled = () =>
  useBooleanFlag('enable-upgrade-to-builder-card');

/** Spelled as the order of tasks names it. */
const KEY = 'upgrade-secrue-card-task-cell';

export function useUpgradeSecureCardTask(): TaskResult {
  const { navigate } = useNavigation();
  const isEnabled = useIsUpgradeBuilderCardEnabled();
  // The card pays from the checking account.
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const isAdult = useAppSelector(selectIsTamloUserOverEighteen);
  // Combined only after all three hooks have run; joining the calls themselves with `&&` would
  // skip some of them on some renders, which React doesn't allow.
  const mayHaveIt = isEnabled && hasChecking && isAdult;
  const userId = useAppSelector(selectUserId);
  const { data: cards, isLoading } = useGetBankingCardsQuery({ userId }, { skip: !mayHaveIt });
  // Undefined without a list, true if the card is in it, and false if not, as with an empty list.
  const isOrdered = cards?.some(({ card_product_token }) => card_product_token === BUILDER_CARD);
  // Compared with false, since `!isOrdered` would also hold for undefined and offer the card to
  // someone who may already have it.
  if (!mayHaveIt || isOrdered !== false) return { isLoading };
  return {
    isLoading: false,
    task: {
      key: KEY,
      testID: KEY,
      header: templateTs1('upgradeToBuilderCardTaskHeader'),
      subheader: templateTs1('upgradeToBuilderCardTaskSubheader'),
      analytics: ['UpgradeSecureCardTask'],
      onPress: () => navigate('BuilderCard', { screen: 'BuilderCardInterstitial' }),
    },
  };
}
