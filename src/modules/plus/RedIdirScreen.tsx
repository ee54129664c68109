import type { StaticScreenProps } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Disclaimer } from 'vantu-ui/organisms/interstitial/footer';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { toCurrencyFormat } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useLoader } from '@/core/loader/useLoader';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  CASH_PLUS_PER_MONTH_SPENT,
  CASH_PLUS_PERCENT,
} from '@/domain/banking/pockets/pocketInterest';
import { selectBankingUserHasCompletedDirectDepositSetup } from '@/domain/bankingUser/bankingUserSelectors';
import { useBankingUserQuery } from '@/domain/bankingUser/useBankingUserQuery';
import { useIsPlusUser } from '@/domain/bankingUser/useIsPlusUser';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import type { DirectDepositRoutes } from '@/modules/directDeposit/routes';
import { RedIdirInterstitial } from './RedIdirInterstitial';
import type { GetPlusRoutes } from './routes';
import './strings';

/** Tells what the tier brings, and how it is earned. */
export function RedIdirScreen({ route }: StaticScreenProps<GetPlusRoutes['RedIdir']>) {
  // Every stack with this page has that one too.
  const navigation = useNavigation<NativeStackNavigationProp<DirectDepositRoutes>>();
  const plus = useIsPlusUser({});
  const queries = [useGetConstantsQuery(), useBankingUserQuery(), plus];
  const hasDirectDeposit = useAppSelector(selectBankingUserHasCompletedDirectDepositSetup);
  const isLoading = queries.some((query) => query.isLoading);
  useLoader({ isLoading, variant: 'opaque' });
  useScreenFocusTimer('RedIdir');
  if (isLoading) return null;
  // Who has the tier isn't told how to get it.
  if (plus.isError && plus.isPlusUser === undefined) {
    return (
      <ScrollLayout testID="get-plus">
        <LoadFailedCard title={templateTs1('plusStatusFailed')} testID="get-plus-failed" />
      </ScrollLayout>
    );
  }

  const isPlusUser = plus.isPlusUser === true;
  return (
    <RedIdirInterstitial
      isPlusUser={isPlusUser}
      learnMoreAnalytics={['GetPlusLearnMore']}
      onSetUpDirectDeposit={
        isPlusUser || hasDirectDeposit ? undefined : () => navigation.navigate('DirectDeposit')
      }
      Disclaimer={route.params?.showDisclosures ? <RedIdirTermsAndConditions /> : undefined}
      testID="get-plus"
    />
  );
}

function RedIdirTermsAndConditions() {
  const canViewPoints = useCanUserViewPoints();
  const rewards = templateTs1('plusRewardsTerms', {
    percent: `${CASH_PLUS_PERCENT}%`,
    cap: toCurrencyFormat(CASH_PLUS_PER_MONTH_SPENT, false),
  });
  return (
    <Disclaimer testID="get-plus-terms">
      {canViewPoints ? `${templateTs1('plusTerms')} ${rewards}` : templateTs1('plusTerms')}
    </Disclaimer>
  );
}
