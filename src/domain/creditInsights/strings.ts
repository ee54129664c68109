import { addStrings } from '@/core/strings/stringTable';

addStrings({
  scoreFactorsPaymentHistory: 'Payment history',
  scoreFactorsPaymentHistoryFigure: 'paid on time',
  scoreFactorsCreditUsage: 'Credit usage',
  scoreFactorsCreditUsageFigure: 'of your limits used',
  scoreFactorsCreditAge: 'Credit age',
  scoreFactorsCreditAgeFigure: 'on average',
  scoreFactorsRecentCredit: 'Credit checks',
  scoreFactorsRecentCreditFigure: 'in the last 2 years',
  scoreFactorsAvailableCredit: 'Available credit',
  scoreFactorsAvailableCreditFigure: 'on your cards',

  ciScoreExcellentExclamation: 'Excellent!',
  ciScoreGoodExclamation: 'Good!',
  ciScoreAverage: 'Average',
  ciScoreBelowAverage: 'Below average',
  ciScoreUnavailable: 'No data yet',

  ciScoreDateJustNow: 'just now',
  ciScoreDateHourAgo: '1 hour ago',
  ciScoreDateHoursAgo: '${hours} hours ago',
  ciScoreDateYesterday: 'yesterday',
});
