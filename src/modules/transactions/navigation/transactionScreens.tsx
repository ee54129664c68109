import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/baseNavigationHeaderOptions';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransactionsRoutes } from '../routes';
import './strings';

const { Group, Screen } = createNativeStackNavigator<TransactionsRoutes>();

const PocketTransactions = lazyScreen(() =>
  import('../search/PocketTransactionsScreen').then((module) => module.PocketTransactionsScreen),
);

/** What account activity adds to the signed-in app. */
export const transactionScreens = (
  <Group
    screenOptions={{
      headerShown: true,
      header: baseNavigationHeaderOptions,
      title: templateTs1('transactionDetailsTitle'),
    }}
  >
    <Screen
      name="PocketTransactions"
      component={PocketTransactions}
      options={{ title: templateTs1('pocketTransactionsTitle') }}
    />
  </Group>
);
