import { addStrings } from '@/core/strings/stringTable';
import '@/core/products/productStrings';

addStrings({
  creditScoreNoScoreText:
    'The credit bureau doesn’t know enough about you yet. Once you use an account, a score can take up to six months.',
  creditScoreUpdated: 'Updated ${date}',
  creditScoreAboutLink: 'About this score',
  creditScoreLoadFailed: 'We couldn’t load your credit score',
  creditScoreOutdated: 'We couldn’t check for a newer score.',

  getScoreTitle: 'See your credit score',
  getScoreText: 'It’s free, updated each month, and looking at it doesn’t lower it.',
  getScoreButton: 'Get my score',

  creditScoreFactorsTitle: 'What makes up your score',
  scoreReasonsTitle: 'How to raise it',
  scoreFactorsLoadFailed: 'We couldn’t load what makes up your score',
  scoreFactorLoadFailed: 'We couldn’t load this part of your score',
  scoreFactorMissingText:
    'Your credit report says nothing about this yet. It shows here as soon as a lender reports it.',
  scoreFactorsPaymentHistoryImpact: 'High impact',
  scoreFactorsCreditUsageImpact: 'High impact',
  scoreFactorsCreditAgeImpact: 'Medium impact',
  scoreFactorsRecentCreditImpact: 'Low impact',
  scoreFactorsAvailableCreditImpact: 'Low impact',
  scoreFactorsBannerText: 'Build credit as you save',
  scoreFactorsBannerSubtext: 'Every on-time payment is reported to the credit bureaus.',
  scoreFactorsBannerLink: 'Get started',

  tradelinesAccountsTitle: 'Your accounts',
  tradelinesChecksTitle: 'Who checked your credit',
  tradelinesNewTitle: 'New on your report',
  tradelinesLoadFailed: 'We couldn’t load your credit report',
  tradelineMissingText: 'There’s nothing on your credit report here.',
  tradelineNotReported: 'Not reported',
  tradelineAlwaysOnTime: 'On time',
  tradelineLate: '${late} late',
  tradelineOnePayment: '1 payment',
  tradelinePayments: '${payments} payments',
  tradelineOfLimit: '${amount} of ${limit}',
  tradelineLimit: 'of ${limit}',
  creditUsageLastReportedDate: 'Reported ${last_reported_by_lender}',
  closedAccounts: 'Closed accounts',
  tradelineDisclaimerText:
    'VantageScore 4.0 and credit report as of ${scoreDate}. Lenders may use other scores.',
  tradelineLinkLearnMore: 'Learn more',

  creditHistory: 'Your score over time',
  creditInsightsChartAccessibilityLabel: 'Your credit score by month',
  creditScoreHistoryLinkPrefix: 'Want to know what moved it?',
  creditScoreHistoryLinkTitle: 'See your score history',
  creditScoreHistoryActionSheetHeader: 'Score history',
  creditScoreIncreaseUpdateTitle: 'Your score went up',
  creditScoreIncreasePoints: '+${change} points',
  scoreHistoryLoadFailed: 'We couldn’t load your score history',

  buildCreditCardTitle: 'Build your credit',
  buildCreditCardText: 'Save a little each month. We report each payment, and the money is yours.',
  buildCreditCardButton: 'Build credit',
  buildCreditCardWhy: 'Why it’s worth it',
  buildCreditSheetTitle: 'Why build credit?',
  buildCreditTitle: 'Good credit makes life cheaper',
  buildCreditBullet1: 'Get approved for cards and loans more easily',
  buildCreditBullet2: 'Pay less interest when you borrow',
  buildCreditBullet3: 'Make it easier to rent a home',
  buildCreditSheetButton: 'Build credit',
  maybeLater: 'Maybe later',
});
