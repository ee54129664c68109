import type { ProductName } from 'vantu-ui/theme/productNames';

export type ActivationChecklistRoutes = {
  /** In the colours of the product from which it was opened. */
  AccountActivationChecklist: { product: ProductName; isModal?: boolean };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends ActivationChecklistRoutes {}
  }
}
