import type { NavigationProp } from '@react-navigation/native';

/** The pages of the sheet. */
export type PaySheetRoutes = {
  ChooseAmount: undefined;
  PaymentDefinitions: undefined;
  SelectPaymentMethod: undefined;
  Confirm: undefined;
};

export type PaySheetNavigation = NavigationProp<PaySheetRoutes>;
