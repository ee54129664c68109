import type { NavigatorScreenParams } from '@react-navigation/native';

export type TestAccountScreens = {
  TestAccountLanding: undefined;
  TestAccountTransactions: undefined;
  TestBankingFeatures: undefined;
  TestAssetShowcase: undefined;
  TestTaskVisibility: undefined;
  /** Nothing leads there yet; the gallery has it, too. */
  TestAccountCreation: undefined;
};

/** What customers get has no such route. */
export type TestAccountRoutes = {
  TestAccount: NavigatorScreenParams<TestAccountScreens> | undefined;
};
