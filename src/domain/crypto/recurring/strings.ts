/*
 * Registers the wording for recurring crypto buys when it is imported, and exports nothing. Each
 * frequency but the paycheck one also has a lower-case form for the subtitle of the success
 * screen.
 */
import { addStrings } from '@/core/strings/stringTable';

// Single quotes keep ${frequency} and ${date} as literal placeholders; backticks would try to fill
// them in here.
addStrings({
  cryptoRecurringBuyFrequencyMonthly: 'Monthly',
  cryptoRecurringBuyFrequencyBiweekly: 'Every 2 weeks',
  cryptoRecurringBuyFrequencyWeekly: 'Weekly',
  cryptoRecurringBuyFrequencyDaily: 'Daily',
  cryptoRecurringBuyFrequencyDirectDeposit: 'With each paycheck',
  cryptoRecurringBuyNext: '${frequency}, next on ${date}',

  cryptoRecurringBuySuccessScreenSubtitleMonthlyFrequency: 'every month',
  cryptoRecurringBuySuccessScreenSubtitleBiweeklyFrequency: 'every 2 weeks',
  cryptoRecurringBuySuccessScreenSubtitleWeeklyFrequency: 'every week',
  cryptoRecurringBuySuccessScreenSubtitleDailyFrequency: 'every day',
});
