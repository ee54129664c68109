export type PlusRoutes = {
  /** For the milestone that says the customer earned the tier. */
  PlusUnlockedInterstitial: { identifiers: { milestoneId: string; userId: string } };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends PlusRoutes {}
  }
}
