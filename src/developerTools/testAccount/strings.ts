import { addStrings } from '@/core/strings/stringTable';

addStrings({
  testAccountTransactionsTitle: 'Make transactions',
  testBankingFeaturesTitle: 'Banking features',
  testTaskVisibilityTitle: 'Tasks',
  testAppReviewDialog: 'App review dialog',
  testHowToAddMoneyInterstitial: 'How to add money',
});
