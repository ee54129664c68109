import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

const LoanDetails = lazyScreen(() =>
  import('./details/LoanDetailsScreen').then((module) => module.LoanDetailsScreen),
);
const AllLoans = lazyScreen(() =>
  import('./details/AllLoansScreen').then((module) => module.AllLoansScreen),
);
const LoanRepaymentScreen = lazyScreen(() =>
  import('./repayment/LoanRepaymentScreen').then((module) => module.LoanRepaymentScreen),
);
const LoanAutopaySettings = lazyScreen(() =>
  import('./autopay/LoanAutopaySettingsScreen').then((module) => module.LoanAutopaySettingsScreen),
);
const LoanDisputeInfoPage = lazyScreen(() =>
  import('./info/LoanDisputeInfoPage').then((module) => module.LoanDisputeInfoPage),
);
const LoanDueNowInfoPage = lazyScreen(() =>
  import('./info/LoanInfoPages').then((module) => module.LoanDueNowInfoPage),
);
const LoanFeePage = lazyScreen(() =>
  import('./info/LoanInfoPages').then((module) => module.LoanFeeInfoPage),
);
const LoanPrincipalAndInterestPage = lazyScreen(() =>
  import('./info/LoanInfoPages').then((module) => module.LoanPrincipalAndInterestPage),
);
const LoanPurchaseComplete = lazyScreen(() =>
  import('./info/LoanPurchaseCompleteScreen').then((module) => module.LoanPurchaseCompleteScreen),
);
const LoanAllCanceled = lazyScreen(() =>
  import('./info/LoanAllCanceled').then((module) => module.LoanAllCanceled),
);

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
