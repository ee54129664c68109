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

const TransactionDetails = lazyScreen(() =>
  import('./details/BaseTransactionDetailsScreen').then(
    (module) => module.BaseTransactionDetailsScreen,
  ),
);

/** What account activity adds to the signed-in app. */
export const transactionScreens = {
  PocketTransactions: {
    screen: lazyScreen(() =>
      import('./search/PocketTransactionsScreen').then((module) => module.PocketTransactionsScreen),
    ),
    options: { ...options, title: templateTs1('pocketTransactionsTitle') },
    recordKey: 'pocketId',
  },
  TransactionDisputeForm: {
    screen: lazyScreen(() =>
      import('./dispute/screens/TransactionDisputeFormStack').then(
        (module) => module.TransactionDisputeFormStack,
      ),
    ),
    options: { animation: 'slide_from_bottom' as const },
  },
  RdcPendingTransactionDetails: {
    screen: lazyScreen(() =>
      import('./checkDeposit/RdcPendingTransactionDetailsScreen').then(
        (module) => module.RdcPendingTransactionDetailsScreen,
      ),
    ),
    options,
  },
  GlobalTransferTransactionDetails: {
    screen: lazyScreen(() =>
      import('./globalTransfer/GlobalTransferTransactionDetailsScreen').then(
        (module) => module.GlobalTransferTransactionDetailsScreen,
      ),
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
    screen: lazyScreen(() =>
      import('./details/CreditBuilderTransactionDetailsScreen').then(
        (module) => module.CreditBuilderTransactionDetailsScreen,
      ),
    ),
    options,
  },
  TransactionDetailsAboutFeeDetails: {
    screen: lazyScreen(() =>
      import('./details/TransactionDetailsAboutFeeDetails').then(
        (module) => module.TransactionDetailsAboutFeeDetails,
      ),
    ),
    options: { ...options, title: ' ' },
  },
};
