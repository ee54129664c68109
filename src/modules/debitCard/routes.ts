import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';

/** What a card is added for, and so what follows. */
export type DebitCardFlow = {
  /** Money can come from the card and go to it. */
  role?: 'BOTH';
  /** An instant transfer waits for the card. */
  isDebitOCT?: boolean;
  transferType?: TransferType;
  isActivationChecklistFlow?: boolean;
  product?: ProductName;
};

export type DebitCardRoutes = {
  AddDebitCardScreen: DebitCardFlow | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      DebitCard: NavigatorScreenParams<DebitCardRoutes> | undefined;
    }
  }
}
