import { addStrings } from '@/core/strings/stringTable';

addStrings({
  activateCreditInsightsTitle: 'Know your credit score',
  activateCreditInsightsSubtitle: 'It’s free, and takes one tap.',
  activateCreditInsightsMonthly: 'Your latest score each month',
  activateCreditInsightsFactors: 'What moves it, and how to raise it',
  activateCreditInsightsNoHarm: 'Looking at it never lowers it',
  activateCreditInsightsButton: 'See my score',
  activateCreditInsightsLoading: 'Getting your score',

  creditInsightsErrorHeader: 'We couldn’t get your score',
  creditBuilderSetAsideFundsGenericErrorMessage: 'Please try again in a moment.',
  creditInsightsTermsMissing:
    'We couldn’t load the terms for your credit report. Please try again in a moment.',
  creditInsightsDelayedTitle: 'Your score is on its way',
  creditInsightsDelayedMessage:
    'It’s taking longer than usual. You’ll find it on your home screen.',
});
