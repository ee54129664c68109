import type { NavigationProp } from '@react-navigation/native';

/** The steps of the sheet. */
export type RepaymentSheetRoutes = {
  CreditBuilderRepaymentChooseAmount: undefined;
  CreditBuilderRepaymentSelectPaymentMethod: undefined;
};

export type RepaymentSheetNavigation = NavigationProp<RepaymentSheetRoutes>;
