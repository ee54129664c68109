/** Links an account at another bank, or finishes linking one that waits for small deposits. */
export type BankLinkingRoutes = {
  Plaid: { action: 'LINK' } | { action: 'VERIFY'; linkedAccountId: string };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends BankLinkingRoutes {}
  }
}
