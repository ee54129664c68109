/*
 * Declares the routes of account activity and the screens behind them, each loaded by a dynamic
 * import of its own. The result is an element and not a component, because a navigator accepts
 * only screens, groups and fragments as its children. Titles are looked up once, as this module
 * loads, so the strings must be registered by the import above before that. The group sets a
 * header and the title "Details", and single screens override them.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransactionsRoutes } from './routes';
import './strings';

/**
 * Typed by the routes, so a screen name that isn't among them fails to compile.
 */
const { Group, Screen } = createNativeStackNavigator<TransactionsRoutes>();

/**
 * Loads the whole screen, with its search controls, and not the list component of the same name in
 * the search folder.
 */
const PocketTransactions = lazyScreen(() =>
  import('./search/PocketTransactionsScreen').then((module) => module.PocketTransactionsScreen),
);

/**
 * Its route hides the group's header and slides in from the bottom.
 */
const TransactionDisputeForm = lazyScreen(() =>
  import('./dispute/screens/TransactionDisputeFormStack').then(
    (module) => module.TransactionDisputeFormStack,
  ),
);

const RdcPendingTransactionDetails = lazyScreen(() =>
  import('./checkDeposit/RdcPendingTransactionDetailsScreen').then(
    (module) => module.RdcPendingTransactionDetailsScreen,
  ),
);

const GlobalTransferTransactionDetails = lazyScreen(() =>
  import('./globalTransfer/GlobalTransferTransactionDetailsScreen').then(
    (module) => module.GlobalTransferTransactionDetailsScreen,
  ),
);

/**
 * Serves two routes, TransactionDetails and TransactionDetailsModal, so a change to it shows in
 * both.
 */
const TransactionDetails = lazyScreen(() =>
  import('./details/BaseTransactionDetailsScreen').then(
    (module) => module.BaseTransactionDetailsScreen,
  ),
);

const CreditBuilderTransactionDetails = lazyScreen(() =>
  import('./details/CreditBuilderTransactionDetailsScreen').then(
    (module) => module.CreditBuilderTransactionDetailsScreen,
  ),
);

/**
 * The title of its route is a single space, which keeps the group's "Details" from showing there.
 */
const AboutFee = lazyScreen(() =>
  import('./details/TransactionDetailsAboutFeeDetails').then(
    (module) => module.TransactionDetailsAboutFeeDetails,
  ),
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
    <Screen
      name="TransactionDisputeForm"
      component={TransactionDisputeForm}
      options={{ headerShown: false, animation: 'slide_from_bottom' }}
    />
    <Screen name="RdcPendingTransactionDetails" component={RdcPendingTransactionDetails} />
    <Screen name="GlobalTransferTransactionDetails" component={GlobalTransferTransactionDetails} />
    <Screen name="TransactionDetails" component={TransactionDetails} />
    <Screen name="TransactionDetailsModal" component={TransactionDetails} />
    <Screen name="CreditBuilderTransactionDetails" component={CreditBuilderTransactionDetails} />
    <Screen
      name="TransactionDetailsAboutFeeDetails"
      component={AboutFee}
      options={{ title: ' ' }}
    />
  </Group>
);
