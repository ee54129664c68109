/*
 * Registers the texts of the checking and savings screens, their charts, and the bulletins that
 * suggest direct deposit, goals and autosave. Nothing is exported, so a text can be reached only
 * through its key in the string table, once this module has been imported.
 */
import { addStrings } from '@/core/strings/stringTable';

// Placeholders are literal text in ordinary quotes, and a caller has to use the same name: amount
// for the month's cash flow, goalAmount for a goal. Keys such as checking and savings carry no
// prefix, so take care not to reuse them in another table with a different meaning.
addStrings({
  checking: 'Checking',
  savings: 'Savings',
  bankingLoadFailed: 'Your account can’t be shown right now',
  bankingOutdated: 'We couldn’t refresh your account. This is how it looked last time.',

  checkingBalanceHeader: 'Available in checking',
  checkingGraphEyebrow: 'Money in and out',
  debitCashFlowMoneyInLegend: 'Money in',
  debitCashFlowMoneyOutLegend: 'Money out',
  debitCashFlowThisMonth: '${amount} this month',
  debitCashFlowAccessibilityLabel: 'Money in and out of checking by month',
  checkingGraphLoadFailed: 'Money in and out can’t be shown right now',

  savingsBalanceHeader: 'Total savings',
  savingsEmptyHint: 'Nothing saved yet. A few dollars a week adds up.',
  savingsBalanceChartLoadFailed: 'How your savings grew can’t be shown right now',
  savingsBalanceChartAccessibilityLabel: 'Total savings by month',
  savingsPocketsTitle: 'Savings accounts',
  savingsGoalsTitle: 'Savings goals',
  savingsGoalLabel: 'Goal: ${goalAmount}',
  savingsSetGoalLabelPrimary: 'Set a savings goal',
  savingsSetGoalLabelSecondary: 'Put money aside for what matters to you',

  saveBulletinDirectDepositHeader: 'Get paid here',
  saveBulletinDirectDepositBody:
    'With direct deposit your pay arrives automatically, ready to spend or to save.',
  saveBulletinDirectDepositButton: 'Set up direct deposit',
  saveBulletinGoalHeader: 'What are you saving for?',
  saveBulletinGoalBody: 'Give it a name and an amount, and watch it grow.',
  saveBulletinGoalButton: 'Set a goal',
  saveBulletinAutosaveHeader: 'Save a little of every paycheck',
  saveBulletinAutosaveBody: 'Choose how much, and we’ll move it to savings on payday.',
  saveBulletinAutosaveButton: 'Set up Pay Autosave',

  creditBuilderSetAsideFundsCelebrationTitle: 'Your money is set aside',
  creditBuilderSetAsideFundsCelebrationSubTitle:
    'To have it make your next credit builder payments, choose this goal under autopay. Add money before it runs out.',
});
