/*
 * Maps the route names of check deposits to their screens and header options. The screens are
 * imported lazily, so listing them here doesn't load their code. Options that depend on the route
 * read its params, which are typed loosely and cast to the type that routes.ts gives them.
 */
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { interstitialOptions } from '@/core/header/interstitialOptions';
import type { HeaderNavigation } from '@/core/header/leaveScreen';
import { screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import { canBeTakenAgain } from '@/domain/checkDeposit/PendingCheckDeposit';
import type { CheckDepositInfoParams, CheckDepositRoutes } from './routes';
import './strings';

/**
 * Nothing checks those casts at run time: a verdict or info route opened without params would
 * throw while its options are destructured.
 */
type Screen = { navigation: HeaderNavigation; route: { params?: object } };

/**
 * The keys are the infoId values of CheckDepositInfoParams, so a new infoId needs a title here
 * too.
 */
const INFO_TITLES = {
  'limits-data': 'remoteCheckDepositTipsHeader',
  'photo-tips': 'photoTipsSheetHeader',
} as const;

/**
 * Both forms share this entry, so a change to it reaches CheckDepositV2 and CheckDeposit alike.
 */
const capture = {
  screen: lazyScreen(() => import('./capture/CheckDepositV2'), 'CheckDepositV2'),
  options: () => screenOptions({ title: templateTs1('remoteCheckDepositTitle') }),
};

/** Depositing a check by photo. */
export const checkDepositScreens = {
  CheckDepositV2: capture,
  CheckDeposit: capture,
  CheckDepositStatusReview: {
    screen: lazyScreen(
      () => import('./review/CheckDepositStatusReview'),
      'CheckDepositStatusReview',
    ),
    options({ navigation, route }: Screen) {
      const { pendingCheckDeposit } =
        route.params as CheckDepositRoutes['CheckDepositStatusReview'];
      // The back button follows the same rule as the retake button on the page: it shows only
      // while the capture screen is still underneath. The close button is there for every verdict.
      return screenOptions({
        title: templateTs1('remoteCheckDepositTitle'),
        headerBackVisible: canBeTakenAgain(pendingCheckDeposit.processedState),
        headerRight: createNavigationCloseButton({ navigation, navigationAction: 'go-to-parent' }),
      });
    },
  },
  CheckDepositInfo: {
    screen: lazyScreen(() => import('./info/CheckDepositInfoScreen'), 'CheckDepositInfoScreen'),
    options({ route }: Screen) {
      const { infoId } = route.params as CheckDepositInfoParams;
      return screenOptions({ title: templateTs1(INFO_TITLES[infoId]) });
    },
  },
  CheckDepositCrossSellInterstitial: {
    screen: lazyScreen(
      () => import('./info/CheckDepositCrossSellInterstitial'),
      'CheckDepositCrossSellInterstitial',
    ),
    options: interstitialOptions('vantuCashSinglePlus', 'CheckDepositCrossSellInterstitialX'),
  },
};
