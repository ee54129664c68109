import { addStrings } from '@/core/strings/stringTable';
import './titles';

addStrings({
  savePocketLoadFailed: 'We couldn’t load your savings',
  savePocketGoneTitle: 'You don’t have this account anymore',
  savePocketGoneText: 'It was deleted, or is no longer shared with you.',

  savePocketOfGoal: 'of ${goalAmount}',
  savePocketLeftToGoal: '${amount} to go',
  savePocketGoalReached: 'You made it!',
  savePocketChangeGoal: 'Change goal',
  savePocketSetGoalAmount: 'Set a goal amount',
  savePocketSplitApyLink: 'Earns up to ${apy}',
  savePocketSplitApyHeader: 'How your interest works',
  savePocketSplitApyDescription:
    'Your savings earn ${apy} up to a balance of ${cap}. Anything above that earns ${splitApy}.',

  savePocketGoalCreatedHeader: 'Your goal is set',
  savePocketGoalCreatedSubheader: 'Here you can watch ${pocketName} grow.',

  savePocketAutomaticTitle: 'Saving automatically',
  savePocketAutomaticLoadFailed: 'We couldn’t load your automatic transfers',
  savePocketReachDate: 'You’ll reach your goal by ${date}',
  savePocketTransferFrom: 'From ${name}',
  savePocketNextTransfer: 'Next on ${date}',
  savePocketRecurringTaskHeader: 'Let it grow on its own',
  savePocketRecurringTaskSubheader: 'Set up a transfer that repeats',
  savePocketNextRecurringTaskHeader: 'Save even more',
  savePocketNextRecurringTaskSubheader: 'Add another transfer that repeats',

  roundUpsHeader: 'Saved with round-ups',
  savePocketsRoundUpsSubheader: 'Saved so far',
  roundUpsLoadFailed: 'We couldn’t load your round-ups',

  sharedPocketMembersLabel: 'Shared by ${names}',
  sharedPocketAdditionalMembersText: '+${length} more',
  sharedPocketUsersHeader: 'Shared with',
  sharedPocketOwnerText: 'Owner',
  sharedPocketRemoveText: 'Remove',
  sharedPocketLeaveText: 'Leave',
  sharedPocketRemoveHeader: 'Remove ${name}?',
  sharedPocketRemoveSubheader:
    'They won’t see this account or move its money anymore. What it holds stays where it is. If they pay a loan or card from it by autopay, they’ll need another account for that.',
  sharedPocketRemovedToast: '${name} was removed',
  sharedPocketLeaveHeader: 'Leave ${pocketName}?',
  sharedPocketLeaveSubheader:
    'You won’t see this account or move its money anymore. What it holds stays with its owner. Your recurring transfers to and from it end too.',
  sharedPocketLeftToast: 'You left ${pocketName}',

  savePocketAutopayUnknown:
    'We couldn’t check whether this account pays a loan or card by autopay. If it does, choose another way to pay that first.',

  savePocketSettingsGoalTitle: 'Your goal',
  savePocketSettingsName: 'Name',
  savePocketSettingsIcon: 'Icon and color',
  savePocketSettingsGoalAmount: 'Goal amount',
  savePocketSettingsNoGoalAmount: 'Not set',
  savePocketSettingsDelete: 'Delete goal',
  savePocketAccountDetails: 'Account details',
  savePocketVirtualCard: 'Virtual card',
  savePocketVirtualCardText: 'For paying online from these savings',
  savePocketSettingsPayAutosave: 'Pay Autosave',
  savePocketSettingsPayAutosaveText: 'Sets aside part of each paycheck',
  savePocketSettingsPayAutosaveAmount: 'Amount',
  savePocketSettingsPayAutosaveAmountText: '${amount} of each paycheck',
  savePocketSettingsPayAutosaveEnabled: 'Pay Autosave is on',
  savePocketSettingsPayAutosaveDisabled: 'Pay Autosave is paused',

  savePocketSaveButton: 'Save',
  renameSavePocketHeader: 'What should we call it?',
  savePocketGoalUpdated: 'Your goal has a new name',
  changeSavePocketIconHeader: 'Choose another icon or color',
  savePocketIconUpdated: 'Your goal has a new look',
  savePocketSetGoalHeader: 'How much do you want to save?',
  savePocketSetGoalChangeHeader: 'Change your goal amount',
  savePocketSetGoalSubheader: 'The money in ${pocketName} stays as it is.',
  savePocketGoalAmountUpdated: 'Your goal amount is saved',
  savePocketRemoveGoal: 'Save without a goal amount',
  savePocketGoalRemoved: 'The goal amount is gone',

  deleteSavePocketHeader: 'Delete ${pocketName}?',
  deleteSavePocketText:
    'It’s empty, so no money moves. Recurring transfers to and from it end too.',
  deleteSavePocketBalanceText:
    'It still holds ${amount}. Move that to another account first, then you can delete the goal.',
  deleteSavePocketPendingText:
    'Something still needs this goal, such as a transfer that repeats or is pending. End it first, then you can delete the goal.',
  deleteSavePocketButton: 'Delete goal',
  savePocketDeletedToast: '${pocketName} was deleted',
  deletePocketDisclosuresLink: 'What happens when I delete a goal?',
  deletePocketDisclosuresHeader: 'When you delete a goal',
  deletePocketDisclosuresDescription:
    'Its account number stops working, so money sent there goes back to the sender. Transfers that repeat into the goal end. Its past transactions stay in your statements.',

  savePocketExitModalHeader: 'Leave without a goal?',
  savePocketExitModalSubheader: 'No money has moved. What you entered won’t be saved.',
});
