/*
 * Holds the texts of the settings screens by key and hands them to the string table when the
 * module is first imported. Screens import it for that effect and then ask for a text by its key.
 * Placeholders such as ${month} stand in ordinary quotes, so they remain literal text here; in
 * backticks JavaScript would look for a variable of that name while loading the module. Their
 * names are part of the contract with callers and differ between similar texts: one subheader has
 * savingsAccountName, another saveAccntName.
 */
import { addStrings } from '@/core/strings/stringTable';

/** Savings backup, overdraft and round-ups settings. */
export const bankingSettingsStrings = {
  savingsBackupOverdraftSettingsScreenTitle: 'Savings Backup & Overdraft',
  savingsBackupOverdraftSettingsHeader: 'How it works',
  savingsBackupOverdraftSettingsSubheader:
    'Avoid declined purchases with Savings Backup – money moves from ${savingsAccountName} to Debit automatically. Use Fee-Free Overdraft or Tamlo Advance for added protection.',
  savingsBackupOverdraftSettingsSavingsBackupCellPrimaryLabel: 'Savings Backup',
  savingsBackupOverdraftSettingsOverdraftCellPrimaryLabel: 'Fee-Free Overdraft',
  savingsBackupOverdraftSettingsOverdraftCellCashPlusSecondaryLabel:
    '${overdraftEligibleAmount} total coverage',
  savingsBackupOverdraftSettingsOverdraftCellNonCashPlusSecondaryLabel: 'Available with Plus',
  savingsBackupOverdraftSettingsCashAdvanceOptStatusCellPrimaryLabel: 'Tamlo Advance Overdraft',
  savingsBackupOverdraftSettingsCashAdvanceActivityCellPrimaryLabel: 'Previous Advance activity',
  savingsBackupOverdraftSettingsCashAdvanceOptOutDialogHeader:
    'Are you sure you want to opt out of Tamlo Advance?',
  savingsBackupOverdraftSettingsCashAdvanceOptOutDialogConfirmButton: 'Opt out',
  savingsBackupOverdraftSettingsCashAdvanceOptStatusDeniedDialogHeader:
    "You'll be able to opt out once your current Advance is repaid.",
  savingsBackupOverdraftSettingsDisclaimerText:
    'Savings Backup is used before Fee-Free Overdraft. No fees or interest. Fee-Free Overdraft is repaid automatically from deposits to Debit.',
  savingsBackupOverdraftSettingsCashAdvanceOptInDisclaimerText:
    'By opting in, you agree to participate in the Tamlo Advance Overdraft program.',
  savingsBackupOverdraftSettingsCashAdvanceOptInDisclaimerLink: 'Tamlo Advance Overdraft',
  savingsBackupOverdraftSettingsCashAdvanceOptInSuccessToast: "You've opted in to Tamlo Advance",
  savingsBackupOverdraftSettingsCashAdvanceOptOutSuccessToast: "You've opted out of Tamlo Advance",
  roundupsSettingsScreenTitle: 'Round-ups',
  roundupsSettingsHeader: 'Spare change your way',
  roundupsSettingsSubheader:
    'Save by rounding up your Tamlo debit card purchases to the next whole dollar. Your total daily Round-ups are transferred to your chosen destination the following day. ',
  roundupsSettingsMoreWaysTitle: 'More ways to Round-up',
  roundupsSettingsRoundupsCellPrimaryLabel: 'Round-ups',
  roundupsSettingsInvestCellPrimaryLabel: 'Invest',
  roundupsSettingsCryptoCellPrimaryLabel: 'Crypto',
  roundupsSettingsDestinationSavings: 'To Savings',
  roundupsSettingsUnavailableText: 'Round-ups aren’t available for your account right now.',

  // The menu
  navigationBankingSettingsTitle: 'Banking settings',
  bankingSettingsLoadFailed: 'We couldn’t load your settings',
  bankingSettingsAccountTitle: 'Your account',
  bankingSettingsAccountNumbersText: 'To get paid or pay bills',
  bankingSettingsDirectDepositText: 'Have your paycheck sent here',
  bankingSettingsProtectionTitle: 'When money runs short',
  bankingSettingsProtectionText: 'Keep purchases from being declined',
  bankingSettingsMoreTitle: 'Saving and more',
  bankingSettingsOn: 'On',
  bankingSettingsOff: 'Off',
  bankingSettingsPlusHeldText: 'It’s yours this month. See what you get.',
  bankingSettingsPlusOfferText: 'See what you get, and how to unlock it.',
  plusTrackerProgress: 'Unlock it in ${month}',
  plusTrackerProgressRenewal: 'Keep it in ${month}',
  plusTrackerProgressAmount: '${amount} of ${total} in direct deposits',
  complete: 'Done for this month',

  // What covers purchases
  navigationProfileOverdraftProtectionTitle: 'Fee-Free Overdraft',
  navigationProfileSavingsBackUpOverdraftTitle: 'Savings Backup & Overdraft',
  savingsBackUpOverdarftSubheader:
    'If you spend more than checking holds, we move the rest from ${saveAccntName} for you. Fee-Free Overdraft covers what savings can’t.',
  savingsBackUpProtectionEnabledToast: 'Savings Backup is on',
  savingsBackUpProtectionDisabledToast: 'Savings Backup is off',
  overdraftProtectionEnabledToast: 'Fee-Free Overdraft is on',
  overdraftProtectionDisabledToast: 'Fee-Free Overdraft is off',
  overdraftProtectionPlusText: 'It comes with Cash plus.',
  overdraftProtectionEligibleText:
    'You can use it in any month when you get ${minMonthlyDD} in direct deposits or hold ${minBalanceDD}.',
  overdraftProtectionNoFeesText: 'It’s free. There are no fees and no interest.',
  overdraftProtectionNoCoverageText: 'It covers purchases that go beyond your balance.',
  overdraftProtectionNoRepaidText: 'It’s paid back from your next deposit.',
  overdraftProtectionOnButton: 'Turn on',
  overdraftProtectionOffButton: 'Turn off',

  // Tamlo Advance
  cashAdvanceOptStatusLoadFailed: 'We couldn’t load this. Try again',
  cashAdvanceOptOutDialogBody: 'You won’t be able to get an Advance until you opt in again.',
  cashAdvanceOptOutDialogStayButton: 'Stay in',

  // The credit line
  creditLineBalanceTitle: 'Credit line',
  creditLineOwedLabel: 'You owe',
  creditLineAvailableLabel: 'Left to borrow',
  creditLineMinimumLabel: 'Minimum payment',
  creditLineDueText: 'Due ${date}',
  creditLineOverdueText: 'Was due ${date}',
  creditLinePayTitle: 'Make a payment',
  creditLinePayAll: 'All you owe',
  creditLinePayFrom: 'From ${name}',
  creditLinePayNothing: 'There’s nothing left to pay.',
  creditLinePayAbove: 'You owe ${amount}. Enter that or less.',
  creditLinePayButton: 'Pay ${amount}',
  creditLinePayButtonNone: 'Pay',
  creditLinePaidToast: 'You paid back ${amount}',
  creditLineMissingText: 'You don’t have a credit line.',
};

// Runs once, on the first import, since a module is evaluated a single time however many screens
// import it. A screen that shows these texts has to import this module itself or through another
// one; leaving the import out raises no type error, because keys are passed as plain strings.
// Renaming a key likewise means searching for its text in the callers, for example
// roundupsSettingsUnavailableText, which the round-ups screen asks for by name.
addStrings(bankingSettingsStrings);
