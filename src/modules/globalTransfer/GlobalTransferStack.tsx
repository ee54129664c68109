import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { interstitialOptions } from '@/core/header/interstitialOptions';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { GlobalTransferCurrencyAmountScreen } from './amount/GlobalTransferCurrencyAmountScreen';
import { GlobalTransferCountrySelectScreen } from './destination/GlobalTransferCountrySelectScreen';
import { GlobalTransferCountrySubdivisionSelectScreen } from './destination/GlobalTransferCountrySubdivisionSelectScreen';
import { GlobalTransferComplianceDisclosureScreen } from './diligence/GlobalTransferComplianceDisclosureScreen';
import { GlobalTransferDiligenceScreen } from './diligence/GlobalTransferDiligenceScreen';
import { GlobalTransferFraudWarningScreen } from './diligence/GlobalTransferFraudWarningScreen';
import { GlobalTransferFTUXScreen } from './onboarding/GlobalTransferFTUXScreen';
import { GlobalTransferQuoteScreen } from './quote/GlobalTransferQuoteScreen';
import { GlobalTransferCancelTransactionScreen } from './receipt/GlobalTransferCancelTransactionScreen';
import { GlobalTransferConfirmationSuccessScreen } from './receipt/GlobalTransferConfirmationSuccessScreen';
import { GlobalTransferAccountDepositFieldsIntakeScreen } from './receiver/GlobalTransferAccountDepositFieldsIntakeScreen';
import { GlobalTransferReceiverInfoIntakeScreen } from './receiver/GlobalTransferReceiverInfoIntakeScreen';
import { GlobalTransferReviewTransferScreen } from './review/GlobalTransferReviewTransferScreen';
import type { GlobalTransferRoutes } from './routes';
import { TransferDraftProvider } from './transferDraft';
import './strings';

/** Money for somebody in another country, from the choice of the country to the receipt. */
export const GlobalTransferStack = makeStack<GlobalTransferRoutes>(
  {
    GlobalTransferCountrySelectScreen: {
      screen: GlobalTransferCountrySelectScreen,
      options: ({ navigation }) => ({
        headerRight: createNavigationCloseButton({ navigation, navigationAction: 'go-to-parent' }),
      }),
    },
    GlobalTransferFTUXScreen: {
      screen: GlobalTransferFTUXScreen,
      options: interstitialOptions('navigationGlobalTransferTitle', 'GlobalTransferFTUXClose'),
    },
    GlobalTransferCountrySubdivisionSelectScreen,
    GlobalTransferCurrencyAmountScreen,
    GlobalTransferQuoteScreen,
    GlobalTransferReceiverInfoIntakeScreen,
    GlobalTransferAccountDepositFieldsIntakeScreen,
    GlobalTransferDiligenceScreen,
    GlobalTransferFraudWarningScreen,
    GlobalTransferReviewTransferScreen,
    GlobalTransferConfirmationSuccessScreen: {
      screen: GlobalTransferConfirmationSuccessScreen,
      options: { headerBackVisible: false, gestureEnabled: false },
    },
    GlobalTransferComplianceDisclosureScreen: {
      screen: GlobalTransferComplianceDisclosureScreen,
      options: { title: templateTs1('globalTransferComplianceTitle') },
    },
    GlobalTransferCancelTransactionScreen: {
      screen: GlobalTransferCancelTransactionScreen,
      options: { title: templateTs1('globalTransferCancelHeader') },
    },
  },
  {
    screenOptions: { title: templateTs1('navigationGlobalTransferTitle') },
    layout: TransferDraftProvider,
  },
);
