import { interstitialOptions } from '@/core/header/interstitialOptions';
import { screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

type Props = { route: { params?: { direction?: string } } };

const withdrawalOptions = () => screenOptions({ title: templateTs1('cashWithdrawScreenTitle') });

const loadFlow = () => import('./flow');

/** Cash in and out at a store's register. */
export const cashAtRegisterScreens = {
  CashInOutInterstitial: {
    screen: lazyScreen(
      () => import('./CashInOutInterstitialScreen'),
      'CashInOutInterstitialScreen',
    ),
    options: interstitialOptions('vantuCashSinglePlus', 'CashInOutInterstitialX'),
  },
  CashBarcodeGeneration: {
    screen: lazyScreen(loadFlow, 'CashBarcodeGenerationScreen'),
    options: ({ route }: Props) =>
      screenOptions({
        title: templateTs1(
          route.params?.direction === 'from' ? 'cashWithdrawScreenTitle' : 'cashDepositScreenTitle',
        ),
      }),
  },
  WithdrawCashLandingScreen: {
    screen: lazyScreen(loadFlow, 'WithdrawCashLandingScreen'),
    options: withdrawalOptions,
  },
  CashOutBarcodeLanding: {
    screen: lazyScreen(
      () => import('./withdraw/CashOutBarcodeLandingScreen'),
      'CashOutBarcodeLandingScreen',
    ),
    options: withdrawalOptions,
  },
};
