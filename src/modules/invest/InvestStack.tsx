import { screenOptions } from '@/core/header/navigationHeader';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AssetDetailsScreen } from './asset/AssetDetailsScreen';
import { InvestOrderManagerProvider } from './InvestOrderManager';
import { InvestSettingsScreen } from './landing/InvestSettingsScreen';
import { AmountEntryScreen } from './order/AmountEntryScreen';
import { InvestOrderConfirmationScreen } from './order/InvestOrderConfirmationScreen';
import { InvestOrderResolutionScreen } from './order/InvestOrderResolutionScreen';
import type { InvestRoutes } from './routes';
import './landing/strings';

/** Whoever builds a screen takes its name off this list. */
type ScreensToCome =
  | 'InvestLanding'
  | 'AssetSearch'
  | 'AssetCategory'
  | 'TransactionHistory'
  | 'InvestTransactionDetail'
  | 'RecurringInvestments'
  | 'RecurringInvestmentDetails'
  | 'RecurringInvestmentSearch'
  | 'InvestBeneficiariesAndTrustedContact'
  | 'InvestBeneficiaryPercentage'
  | 'InvestLinkBeneficiaryScreen'
  | 'InvestLinkTrustedContactScreen'
  | 'CrossSellInterstitial'
  | 'VerifyPII'
  | 'RegulatoryScreen'
  | 'CompanyAndTicker'
  | 'FinanceScreen'
  | 'EmployerAddress'
  | 'AccountAgreement'
  | 'ApplicationPending'
  | 'ApplicationDeclined'
  | 'ExitSpeedbumpModal'
  | 'InvestConfirmAddress'
  | 'InvestEmailUpdate'
  | 'VerifyOTPCode'
  | 'InvestProfileChangeDenied';

/** Shares and funds: what they cost, what the customer has of them, and how they are bought and sold. */
export const InvestStack = makeStack<Omit<InvestRoutes, ScreensToCome>>(
  {
    AssetDetails: AssetDetailsScreen,
    AmountEntry: AmountEntryScreen,
    InvestConfirmation: InvestOrderConfirmationScreen,
    InvestOrderResolution: InvestOrderResolutionScreen,
    Settings: {
      screen: InvestSettingsScreen,
      options: { title: templateTs1('investSettings') },
    },
  },
  {
    screenOptions: screenOptions({}),
    // One for all screens: whoever comes back from adding a card finds the same order.
    layout: InvestOrderManagerProvider,
  },
);
