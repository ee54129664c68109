export type PosLoanOnboardingRoutes = {
  /** Edits the previous address in the data-correction flow, and the home address otherwise. */
  PosLoanOnboardingEditHomeAddressScreenV2: { isDataCorrectionFlow?: boolean } | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends PosLoanOnboardingRoutes {}
  }
}
