import { interstitialOptions } from '@/core/header/interstitialOptions';
import { screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/banking/availability/strings';
import './strings';

/** Part of the pay earned so far, before payday. */
export const fennixScreens = {
  FennixDepositAmount: {
    screen: lazyScreen(() => import('./FennixDepositAmountScreen'), 'FennixDepositAmountScreen'),
    options: () =>
      screenOptions({
        title: templateTs1('cashControlV2FennixHeader'),
        presentation: 'containedModal',
      }),
  },
  FennixDetailsInterstitial: {
    screen: lazyScreen(() => import('./FennixDetailsInterstitial'), 'FennixDetailsInterstitial'),
    options: interstitialOptions('fennixInterstitialHeader', 'FennixDetailsInterstitialX'),
  },
  FennixDepositSuccessInterstitial: {
    screen: lazyScreen(
      () => import('./FennixDepositSuccessInterstitial'),
      'FennixDepositSuccessInterstitial',
    ),
    options: interstitialOptions('vantuCashSinglePlus', 'FennixDepositSuccessInterstitialX'),
  },
};
