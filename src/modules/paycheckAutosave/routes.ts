import type { NavigatorScreenParams } from '@react-navigation/native';
import type { PayAutosaveAmount } from '@/domain/banking/endpoints';

export type PaycheckAutosaveRoutes = {
  PaycheckAutosaveLanding: undefined;
  PaycheckAutosaveAmount: undefined;
  PaycheckAutosaveReview: PayAutosaveAmount;
  PaycheckAutosaveExitModal: undefined;
};

export type PaycheckAutosaveStackRoutes = {
  PaycheckAutosave: NavigatorScreenParams<PaycheckAutosaveRoutes> | undefined;
};
