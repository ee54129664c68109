import type { NavigatorScreenParams } from '@react-navigation/native';

export type TestAccountScreens = {
  TestAccountLanding: undefined;
  TestAccountTransactions: undefined;
  TestBankingFeatures: undefined;
  TestAssetShowcase: undefined;
  TestTaskVisibility: undefined;
  /** Nothing leads there yet; the gallery and the sign-in have it, too. */
  TestAccountCreation: undefined;
};

/** What customers get has no such routes. */
export type TestAccountRoutes = {
  TestAccount: NavigatorScreenParams<TestAccountScreens> | undefined;
};

export type SignedOutTestAccountRoutes = Pick<TestAccountScreens, 'TestAccountCreation'>;
