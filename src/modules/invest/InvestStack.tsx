import { screenOptions } from '@/core/header/navigationHeader';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { applicationScreens, InvestApplicationProgress } from './application/screens';
import { AssetDetailsScreen } from './asset/AssetDetailsScreen';
import { InvestTransactionDetailScreen } from './history/InvestTransactionDetailScreen';
import { TransactionHistoryScreen } from './history/TransactionHistoryScreen';
import { InvestOrderManagerProvider } from './InvestOrderManager';
import { InvestLandingScreen, InvestSettingsButton } from './landing/InvestLandingScreen';
import { InvestSettingsScreen } from './landing/InvestSettingsScreen';
import { AmountEntryScreen } from './order/AmountEntryScreen';
import { InvestOrderConfirmationScreen } from './order/InvestOrderConfirmationScreen';
import { InvestOrderResolutionScreen } from './order/InvestOrderResolutionScreen';
import { peopleScreens } from './people/screens';
import {
  InvestEmailUpdateScreen,
  InvestProfileChangeDeniedScreen,
  InvestVerifyOTPScreen,
} from './profile/emailScreens';
import { InvestConfirmAddressScreen } from './profile/InvestConfirmAddressScreen';
import { RecurringInvestmentDetailsScreen } from './recurring/RecurringInvestmentDetailsScreen';
import { RecurringInvestmentSearchScreen } from './recurring/RecurringInvestmentSearchScreen';
import { RecurringInvestmentsScreen } from './recurring/RecurringInvestmentsScreen';
import type { InvestRoutes } from './routes';
import './asset/strings';
import './recurring/strings';
import { AssetCategoryScreen } from './search/AssetCategoryScreen';
import { AssetSearchScreen } from './search/AssetSearchScreen';
import './landing/strings';

/** Shares and funds: what they cost, what the customer has of them, and how they are bought and sold. */
export const InvestStack = makeStack<InvestRoutes>(
  {
    InvestLanding: {
      screen: InvestLandingScreen,
      options: ({ navigation }) => ({
        headerRight: () => <InvestSettingsButton onPress={() => navigation.navigate('Settings')} />,
      }),
    },
    AssetSearch: AssetSearchScreen,
    AssetCategory: {
      screen: AssetCategoryScreen,
      options: ({ route }) => ({ title: route.params.category.name }),
    },
    AssetDetails: AssetDetailsScreen,
    AmountEntry: AmountEntryScreen,
    InvestConfirmation: InvestOrderConfirmationScreen,
    InvestOrderResolution: InvestOrderResolutionScreen,
    TransactionHistory: {
      screen: TransactionHistoryScreen,
      options: { title: templateTs1('investTransactionHistoryTitle') },
    },
    InvestTransactionDetail: InvestTransactionDetailScreen,
    RecurringInvestments: {
      screen: RecurringInvestmentsScreen,
      options: { title: templateTs1('investRecurringTitle') },
    },
    RecurringInvestmentDetails: RecurringInvestmentDetailsScreen,
    RecurringInvestmentSearch: {
      screen: RecurringInvestmentSearchScreen,
      options: { title: templateTs1('investRecurringSearchTitle') },
    },
    Settings: {
      screen: InvestSettingsScreen,
      options: { title: templateTs1('investSettings') },
    },
    ...applicationScreens,
    ...peopleScreens,
    InvestConfirmAddress: InvestConfirmAddressScreen,
    InvestEmailUpdate: InvestEmailUpdateScreen,
    VerifyOTPCode: InvestVerifyOTPScreen,
    InvestProfileChangeDenied: {
      screen: InvestProfileChangeDeniedScreen,
      options: { headerShown: false },
    },
  },
  {
    screenOptions: screenOptions({}),
    // One for all screens: whoever comes back from adding a card finds the same order.
    layout: ({ children }) => (
      <InvestOrderManagerProvider>
        <InvestApplicationProgress>{children}</InvestApplicationProgress>
      </InvestOrderManagerProvider>
    ),
  },
);
