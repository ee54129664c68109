import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { interstitialOptions } from '@/core/header/interstitialOptions';
import type { HeaderNavigation } from '@/core/header/leaveScreen';
import { screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const options = ({ navigation }: { navigation: HeaderNavigation }) =>
  screenOptions({
    title: templateTs1('billPayScreenTitle'),
    headerRight: createNavigationCloseButton({ navigation, navigationAction: 'go-to-parent' }),
  });

const loadFlow = () => import('./flow');

/** Paying bills. */
export const billPayScreens = {
  BillPayLanding: {
    screen: lazyScreen(loadFlow, 'BillPayLandingScreen'),
    options: interstitialOptions('vantuCashSingle', 'BillPayInterstitialX'),
  },
  BillPay: {
    screen: lazyScreen(loadFlow, 'BillPayScreen'),
    options: () => screenOptions({ title: templateTs1('billPayScreenTitle') }),
  },
  BillPayAddBiller: {
    screen: lazyScreen(loadFlow, 'BillPayAddBillerScreen'),
    options,
  },
  BillPayEditBiller: {
    screen: lazyScreen(loadFlow, 'BillPayEditBillerScreen'),
    options,
  },
  BillPayBillerAddress: {
    screen: lazyScreen(loadFlow, 'BillPayBillerAddressScreen'),
    options,
  },
  BillPayAmount: {
    screen: lazyScreen(loadFlow, 'BillPayAmountScreen'),
    options,
  },
  BillPayReview: {
    screen: lazyScreen(loadFlow, 'BillPayReviewScreen'),
    options,
  },
};
