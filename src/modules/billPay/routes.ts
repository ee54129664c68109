export type BillPayRoutes = {
  /** Introduces paying bills to whoever hasn't yet. */
  BillPayLanding: undefined;
  BillPay: undefined;
};
