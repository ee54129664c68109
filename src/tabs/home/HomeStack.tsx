import { createStack } from '@/core/navigation/createStack';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { useFetchInPauses } from '@/core/navigation/useFetchInPauses';
import { useIsBalanceAwaited } from '@/domain/home/useIsBalanceAwaited';
import { bankingScreenOptions } from '@/modules/banking/bankingScreenOptions';
import { creditCardHomeScreenOptions } from '@/modules/creditCard/home/homeScreenOptions';
import { loanScreenOptions } from '@/modules/loans/loanScreenOptions';
import { payLaterScreenOptions } from '@/modules/payLater/home/payLaterScreenOptions';
import { creditBuilderScreenOptions } from './creditBuilder/creditBuilderScreenOptions';
import { BalanceScreen } from './page/BalanceScreen';
import { useGetHomeScreenVisibleCards } from './page/useGetHomeScreenVisibleCards';
import type { HomeRoutes } from './routes';

const Stack = createStack<HomeRoutes>();

const BankingScreen = lazyScreen(() => import('@/modules/banking/BankingScreen'), 'BankingScreen');

const LoanScreen = lazyScreen(() => import('@/modules/loans/LoanScreen'), 'LoanScreen');

const PayLaterScreen = lazyScreen(
  () => import('@/modules/payLater/home/PayLaterScreen'),
  'PayLaterScreen',
);

const CreditCardHomeScreen = lazyScreen(
  () => import('@/modules/creditCard/home/CreditCardHomeScreen'),
  'CreditCardHomeScreen',
);

const CreditBuilderScreen = lazyScreen(
  () => import('./creditBuilder/CreditBuilderScreen'),
  'CreditBuilderScreen',
);

export function HomeStack() {
  const cards = useGetHomeScreenVisibleCards();
  useFetchInPauses(useIsBalanceAwaited(), [
    ...(cards.showBankingCard ? [BankingScreen] : []),
    ...(cards.showCreditCardCard ? [CreditCardHomeScreen] : []),
    ...(cards.showPosLoanCard ? [LoanScreen] : []),
    ...(cards.showPayLaterCard ? [PayLaterScreen] : []),
    ...(cards.showCreditBuilderCard || cards.showCreditInsightsCard ? [CreditBuilderScreen] : []),
  ]);
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Balance" component={BalanceScreen} />
      <Stack.Screen name="Banking" component={BankingScreen} options={bankingScreenOptions} />
      <Stack.Screen name="Loan" component={LoanScreen} options={loanScreenOptions} />
      <Stack.Screen
        name="PayLaterScreen"
        component={PayLaterScreen}
        options={payLaterScreenOptions}
      />
      <Stack.Screen
        name="CreditCardHome"
        component={CreditCardHomeScreen}
        options={creditCardHomeScreenOptions}
      />
      <Stack.Screen
        name="CreditBuilder"
        component={CreditBuilderScreen}
        options={creditBuilderScreenOptions}
      />
    </Stack.Navigator>
  );
}
