import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** The signed-in app's own stack shows no headers. */
const options = {
  headerShown: true,
  header: baseNavigationHeaderOptions,
  title: templateTs1('transactionDetailsTitle'),
};

const TransactionDetails = lazyScreen(
  () => import('./details/BaseTransactionDetailsScreen'),
  'BaseTransactionDetailsScreen',
);

/** What account activity adds to the signed-in app. */
export const transactionScreens = {
  PocketTransactions: {
    screen: lazyScreen(
      () => import('./search/PocketTransactionsScreen'),
      'PocketTransactionsScreen',
    ),
    options: { ...options, title: templateTs1('pocketTransactionsTitle') },
    recordKey: 'pocketId',
  },
  TransactionDisputeForm: {
    screen: lazyScreen(
      () => import('./dispute/screens/TransactionDisputeFormStack'),
      'TransactionDisputeFormStack',
    ),
    options: { animation: 'slide_from_bottom' as const },
  },
  RdcPendingTransactionDetails: {
    screen: lazyScreen(
      () => import('./checkDeposit/RdcPendingTransactionDetailsScreen'),
      'RdcPendingTransactionDetailsScreen',
    ),
    options,
  },
  GlobalTransferTransactionDetails: {
    screen: lazyScreen(
      () => import('./globalTransfer/GlobalTransferTransactionDetailsScreen'),
      'GlobalTransferTransactionDetailsScreen',
    ),
    options,
  },
  TransactionDetails: { screen: TransactionDetails, options, recordKey: 'trnId' },
  /** Comes over the transaction that it belongs with. */
  TransactionDetailsModal: {
    screen: TransactionDetails,
    options: {
      ...options,
      animation: 'slide_from_bottom' as const,
      header: closeButtonHeaderWithAction('go-back'),
    },
  },
  CreditBuilderTransactionDetails: {
    screen: lazyScreen(
      () => import('./details/CreditBuilderTransactionDetailsScreen'),
      'CreditBuilderTransactionDetailsScreen',
    ),
    options,
  },
  TransactionDetailsAboutFeeDetails: {
    screen: lazyScreen(
      () => import('./details/TransactionDetailsAboutFeeDetails'),
      'TransactionDetailsAboutFeeDetails',
    ),
    options: { ...options, title: ' ' },
  },
};
