import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { screenOptions } from '@/core/header/navigationHeader';
import { DIALOG_PAGE } from '@/core/navigation/dialogPage';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/banking/pockets/strings';
import { PaycheckAutosaveAmountScreen } from './PaycheckAutosaveAmountScreen';
import { PaycheckAutosaveExitModal } from './PaycheckAutosaveExitModal';
import { PaycheckAutosaveReviewScreen } from './PaycheckAutosaveReviewScreen';
import { PaycheckAutosaveScreen } from './PaycheckAutosaveScreen';
import type { PaycheckAutosaveRoutes } from './routes';

/** Has a part of each paycheck put aside. */
export const PaycheckAutosaveStack = makeStack<PaycheckAutosaveRoutes>({
  PaycheckAutosaveLanding: {
    screen: PaycheckAutosaveScreen,
    options: ({ navigation }) =>
      screenOptions({
        title: templateTs1('vantuCashSingle'),
        headerBackVisible: false,
        isInterstitial: true,
        headerRight: createNavigationCloseButton({
          navigation,
          navigationAction: 'go-back',
          analytics: ['PaycheckAutosaveClose'],
        }),
      }),
  },
  PaycheckAutosaveAmount: PaycheckAutosaveAmountScreen,
  PaycheckAutosaveReview: PaycheckAutosaveReviewScreen,
  PaycheckAutosaveExitModal: {
    screen: PaycheckAutosaveExitModal,
    options: DIALOG_PAGE,
  },
});
