/*
 * Maps the route names of the loan pages to their screens, with titles and a record key where a
 * page needs them. Each page sits behind a dynamic import, so this table can be loaded without
 * loading the pages. The titles are looked up while this module is evaluated, which is why the
 * import of their strings must stay: it registers them before the table is built.
 */
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

const LoanDetails = lazyScreen(() => import('./details/LoanDetailsScreen'), 'LoanDetailsScreen');
const AllLoans = lazyScreen(() => import('./details/AllLoansScreen'), 'AllLoansScreen');
const LoanRepaymentScreen = lazyScreen(
  () => import('./repayment/LoanRepaymentScreen'),
  'LoanRepaymentScreen',
);
const LoanAutopaySettings = lazyScreen(
  () => import('./autopay/LoanAutopaySettingsScreen'),
  'LoanAutopaySettingsScreen',
);
const LoanDisputeInfoPage = lazyScreen(
  () => import('./info/LoanDisputeInfoPage'),
  'LoanDisputeInfoPage',
);
const LoanDueNowInfoPage = lazyScreen(() => import('./info/LoanInfoPages'), 'LoanDueNowInfoPage');
/**
 * The second argument is the name of the export, which differs here from the route name. Renaming
 * either one must leave the other as it is.
 */
const LoanFeePage = lazyScreen(() => import('./info/LoanInfoPages'), 'LoanFeeInfoPage');
const LoanPrincipalAndInterestPage = lazyScreen(
  () => import('./info/LoanInfoPages'),
  'LoanPrincipalAndInterestPage',
);
const LoanPurchaseComplete = lazyScreen(
  () => import('./info/LoanPurchaseCompleteScreen'),
  'LoanPurchaseCompleteScreen',
);
const LoanAllCanceled = lazyScreen(() => import('./info/LoanAllCanceled'), 'LoanAllCanceled');

/** All about the customer's loans, by the name under which each page is opened. */
export const loanScreens = {
  LoanDetails: { screen: LoanDetails, recordKey: 'pocketId' },
  AllLoans,
  LoanRepaymentScreen: {
    screen: LoanRepaymentScreen,
    options: { title: templateTs1('loanRepaymentTitle') },
  },
  LoanAutopaySettings: {
    screen: LoanAutopaySettings,
    options: { title: templateTs1('loanAutopaySettingsTitle') },
    recordKey: 'pocketId',
  },
  LoanDisputeInfoPage,
  LoanDueNowInfoPage,
  LoanFeePage,
  LoanPrincipalAndInterestPage,
  // For shops that hand a purchase over to the app. None does yet.
  LoanPurchaseComplete,
  LoanAllCanceled,
};
