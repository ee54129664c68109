import { renderNavigationHeader } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ActivationConfirmationScreen } from './activation/ActivationConfirmationScreen';
import { ActivationGuideScreen } from './activation/ActivationGuideScreen';
import { ESimActivationLoadingScreen } from './activation/ESimActivationLoadingScreen';
import { ESimIncompatibleScreen } from './activation/ESimIncompatibleScreen';
import { forPlanHolders } from './forPlanHolders';
import {
  createBackOnlyHeader,
  createStandardHeader,
  createWirelessLandingHeaderLeft,
  renderPaymentDetailHeader,
} from './headers';
import { CancelPlanScreen } from './landing/CancelPlanScreen';
import { PlanRestoredScreen } from './landing/PlanRestoredScreen';
import { WirelessLandingScreen } from './landing/WirelessLandingScreen';
import { BackupPaymentMethodStack } from './payments/BackupPaymentMethodStack';
import { PaymentActivityScreen } from './payments/PaymentActivityScreen';
import { PaymentDetailScreen } from './payments/PaymentDetailScreen';
import { PaymentsScreen } from './payments/PaymentsScreen';
import { CarrierLockInfoScreen } from './porting/CarrierLockInfoScreen';
import { EditCarrierScreen } from './porting/EditCarrierScreen';
import { GigsConnectScreen } from './porting/GigsConnectScreen';
import { GigsPrimerScreen } from './porting/GigsPrimerScreen';
import { NumberConfirmationScreen } from './porting/NumberConfirmationScreen';
import { PortingInformationScreen } from './porting/PortingInformationScreen';
import { TransferInProgressScreen } from './porting/TransferInProgressScreen';
import { WelcomePortingNumberScreen } from './porting/WelcomePortingNumberScreen';
import type { WirelessRoutes } from './routes';
import { MarketingInterstitialScreen } from './signUp/MarketingInterstitialScreen';
import { PlanBenefitsScreen } from './signUp/PlanBenefitsScreen';
import { WirelessAddMoneyForPlanScreen } from './signUp/WirelessAddMoneyForPlanScreen';
import { WirelessCheckoutScreen } from './signUp/WirelessCheckoutScreen';
import './porting/gigsStrings';
import './strings';

const closeOnly = { header: createStandardHeader(), gestureEnabled: false };
const welcome = {
  header: createStandardHeader({ backgroundColor: 'backgroundSecondary' }),
  gestureEnabled: false,
};
const closeAndBack = { header: createStandardHeader({ canGoBack: true }) };

/** The phone plan: buying it, moving a number to it, and looking after it. */
export const WirelessStack = makeStack<WirelessRoutes>(
  {
    MarketingInterstitial: { screen: MarketingInterstitialScreen, options: closeOnly },
    NumberConfirmation: { screen: NumberConfirmationScreen, options: closeAndBack },
    EditCarrier: EditCarrierScreen,
    CarrierLockInfo: {
      screen: CarrierLockInfoScreen,
      options: {
        header: createStandardHeader({
          title: templateTs1('wirelessCarrierLockInfoScreenTitle'),
          navigationAction: 'go-back',
        }),
      },
    },
    Checkout: { screen: WirelessCheckoutScreen, options: closeAndBack },
    WirelessAddMoneyForPlan: WirelessAddMoneyForPlanScreen,
    WelcomePortingNumber: { screen: WelcomePortingNumberScreen, options: welcome },
    GigsPrimer: { screen: forPlanHolders(GigsPrimerScreen), options: closeAndBack },
    GigsConnect: GigsConnectScreen,
    TransferInProgress: { screen: TransferInProgressScreen, options: closeOnly },
    PortingInformation: {
      screen: PortingInformationScreen,
      options: ({ route }) => {
        const title = templateTs1('wirelessPortingInfoTitle');
        const isError = route.params?.isErrorState === true;
        return {
          header: isError
            ? createStandardHeader({
                title,
                navigationAction: 'go-back',
                backgroundColor: 'backgroundSecondary',
              })
            : createBackOnlyHeader(title),
        };
      },
    },
    WelcomeNewNumber: {
      screen: lazyScreen(
        () => import('./activation/WelcomeNewNumberScreen'),
        'WelcomeNewNumberScreen',
      ),
      options: welcome,
    },
    ActivationGuide: { screen: ActivationGuideScreen, options: closeAndBack },
    ESimActivationLoading: ESimActivationLoadingScreen,
    ActivationConfirmation: {
      screen: ActivationConfirmationScreen,
      options: { headerShown: false, gestureEnabled: false },
    },
    ESimIncompatible: { screen: ESimIncompatibleScreen, options: closeOnly },
    WirelessLanding: {
      screen: forPlanHolders(WirelessLandingScreen),
      options: {
        header: ({ navigation }) =>
          renderNavigationHeader({
            title: templateTs1('wireless'),
            hideVantuLogo: true,
            headerLeft: createWirelessLandingHeaderLeft(navigation),
          }),
      },
    },
    PlanBenefits: PlanBenefitsScreen,
    Payments: PaymentsScreen,
    PaymentActivity: PaymentActivityScreen,
    PaymentDetail: {
      screen: forPlanHolders(PaymentDetailScreen),
      options: { header: renderPaymentDetailHeader },
    },
    BackupPaymentMethod: { screen: BackupPaymentMethodStack, options: { headerShown: false } },
    CancelPlan: CancelPlanScreen,
    PlanRestored: {
      screen: PlanRestoredScreen,
      options: { headerShown: false, gestureEnabled: false },
    },
  },
  { screenOptions: { header: createBackOnlyHeader() } },
);
