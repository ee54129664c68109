/*
 * Registers the texts for savings backup, overdraft, Tamlo Advance and round-ups on first import.
 * Its keys also occur, with the same wording, in the longer table of the banking settings under
 * modules/banking, so a text changed here has to be changed there too if both are to read alike.
 * Placeholders such as ${overdraftEligibleAmount} stay literal in their ordinary quotes, and
 * callers must supply a value under exactly that name.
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
};

// An effect of importing the module, so a bare import of it is not a leftover: removing one can
// leave a screen without its texts. The table is exported as well, which lets code read an entry
// directly, but then with its placeholders still unfilled.
addStrings(bankingSettingsStrings);
