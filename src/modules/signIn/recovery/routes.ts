import type { NavigatorScreenParams } from '@react-navigation/native';

export type AccountRecoveryRoutes = {
  ConfirmEmailAccountRecoveryMerge: undefined;
  ConfirmEmailAccountRecoveryMergeCreditScore: undefined;
  CompleteEmailAccountRecoveryMerge: undefined;
  AccountRecoveryMergeTerminal: undefined;
  /** `isMerged` when only the way into the one account is missing. */
  AccountRecoveryMergeTimeout: { isMerged: boolean } | undefined;
  AccountRecoveryExitSpeedBump: undefined;
  ContactCustomerService: undefined;
};

/** Lies in every stack in which people apply for products. */
export type AccountRecoveryStackRoutes = {
  AccountRecovery: NavigatorScreenParams<AccountRecoveryRoutes>;
};
