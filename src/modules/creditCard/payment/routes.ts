/** The pages of the sheet. */
export type PaySheetRoutes = {
  ChooseAmount: undefined;
  PaymentDefinitions: undefined;
  SelectPaymentMethod: undefined;
  Confirm: undefined;
};
