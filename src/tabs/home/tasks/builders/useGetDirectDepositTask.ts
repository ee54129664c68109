/*
 * Decides whether the home screen suggests setting up direct deposit, and in which words. Two
 * queries load the customer's record and features, but only their loading state is used here; the
 * decision itself reads the store through selectors. The customer's record and a remote flag can
 * each withhold the task, and the text rotates with the session count.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import {
  selectIsBankingActiveUser,
  selectIsCreditCardOnlyUser,
  selectIsCreditInsightsWalletUser,
  selectIsPayLaterUserWithoutDDA,
} from '@/core/enrollments/enrollmentSelectors';
import { useStringFlag } from '@/core/flags/stringFlags';
import { getSessionCount } from '@/core/session/sessionCount';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectFeatureUserCanViewDirectDepositCta } from '@/domain/bankingUser/bankingFeatureSelectors';
import {
  selectBankingUserHasCompletedDirectDepositSetup,
  selectBankingUserIsPaycheckUser,
  selectBankingUserPartner,
} from '@/domain/bankingUser/bankingUserSelectors';
import { useGetUserUserIdFeaturesQuery } from '@/domain/bankingUser/bankingUsersApi';
import { useBankingUserQuery } from '@/domain/bankingUser/useBankingUserQuery';
import type { TaskResult } from '../BalanceTask';
import '../strings';

const KEY = 'direct-deposit-task-cell';

export function useGetDirectDepositTask(): TaskResult {
  const userId = useAppSelector(selectUserId);
  // Both queries are skipped while another screen is in front.
  const isAway = !useIsFocused();
  const hasNoFeatures = useAppSelector(selectHasNoBankingFeatures);
  const user = useBankingUserQuery({ skip: isAway });
  // Customers with only a credit card, a credit insights wallet or pay later without DDA don't
  // cause this request.
  const features = useGetUserUserIdFeaturesQuery({ userId }, { skip: isAway || hasNoFeatures });
  const text = useGetDirectDepositRotatingHeader();

  const maySetUp = useAppSelector(selectMaySetUp);
  const isPaycheckUser = useAppSelector(selectBankingUserIsPaycheckUser);
  const invitation = useStringFlag('direct-deposit-cta');
  // The flag has three outcomes: 'hide' withholds the task from everyone, 'fallback' only from
  // those whose pay already comes in, and any other value from nobody.
  const isHeldBack = invitation === 'hide' || (invitation === 'fallback' && isPaycheckUser);

  const isLoading = user.isLoading || features.isLoading || text.isLoading;
  // Both gates may still change while the queries load, so a result is final only when isLoading
  // is false.
  if (!maySetUp || isHeldBack) return { isLoading };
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

/**
 * A function, so that the texts are looked up at render and not when the module loads.
 */
const texts = () => [
  {
    header: templateTs1('directDepositTaskHeader1'),
    subheader: templateTs1('directDepositTaskSubheader1'),
  },
  {
    header: templateTs1('directDepositTaskHeader2'),
    subheader: templateTs1('directDepositTaskSubheader2'),
  },
  {
    header: templateTs1('directDepositTaskHeader3'),
    subheader: templateTs1('directDepositTaskSubheader3'),
  },
];

/** Says the same in other words each time the customer comes back. */
function useGetDirectDepositRotatingHeader() {
  const { navigate } = useNavigation();
  // Sessions count from 1, and the lower bound keeps the index from going negative when the count
  // is 0.
  const session = Math.max(useAppSelector(getSessionCount), 1);
  const all = texts();
  // Three texts in turn: session 2 gives (2 - 1) % 3 = 1, the second text, and session 5 gives 4 %
  // 3 = 1, the same one again.
  const { header = '', subheader = '' } = all[(session - 1) % all.length] ?? {};
  return {
    isLoading: false,
    header,
    subheader,
    onPress: () => navigate('MoveMoney', { screen: 'DirectDeposit' }),
  };
}
