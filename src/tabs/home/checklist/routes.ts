import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { TransferParams } from '@/modules/moneyMovement/routes';

export type AddCardRoutes = { Transfer: TransferParams };

export type ActivationChecklistRoutes = {
  /** In the colours of the product from which it was opened. */
  AccountActivationChecklist: { product: ProductName; isModal?: boolean };
  ActivationCheckListAddCard: NavigatorScreenParams<AddCardRoutes>;
};
