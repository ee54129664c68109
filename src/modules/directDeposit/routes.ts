/** How the page about direct deposit is opened, and where it leads when it is closed. */
export type DirectDepositParams = {
  /** Another flow opened it: it can go back to it, or leave that flow as a whole. */
  isChildFlow?: boolean;
  isModal?: boolean;
  /** The account has only just been opened, and there is nothing to go back to. */
  isPostBankingOnboarding?: boolean;
  /** Where closing leads instead. */
  goHomeTab?: 'Discover';
};

export type DirectDepositRoutes = {
  DirectDeposit: DirectDepositParams | undefined;
  DirectDepositSendPDFForm: undefined;
  AtomicLanding: { isChildFlow?: boolean; isModal?: boolean } | undefined;
  SetupDirectDepositSwitchScreen: undefined;
  AccountNumbers: undefined;
};
