import { addStrings } from '@/core/strings/stringTable';

addStrings({
  disputeIntakeFormHeader: 'Dispute',
  disputeIntakeFormLoadFailed: 'We couldn’t load the form',
  disputeIntakeFormPocketQuestion: 'Which account was charged?',
  disputeIntakeFormPocketsFailed: 'We couldn’t load your accounts',
  disputeIntakeFormTransactionsFailed: 'We couldn’t load your transactions',
  disputeIntakeFormEmptyTransactionListTitle: 'Nothing to dispute here',
  disputeIntakeFormEmptyTransactionList:
    'This account has no card charges that can be disputed. A pending charge shows up here once it’s complete.',

  disputeIntakeFormSubmitButton: 'Submit dispute',
  disputeIntakeFormCheckAgainButton: 'Check again',
  disputeIntakeFormUnconfirmed:
    'We can’t tell yet whether your dispute reached us. Checking again won’t open a second one.',
  disputeIntakeFormSent: 'You’ve sent this form, so its answers can’t be changed.',

  disputeIntakeFormNotSentTitle: 'Your dispute wasn’t sent',
  disputeIntakeFormNotSentText: 'Your answers are still here. Try again, or call us at ${phone}.',
  disputeIntakeFormAlreadySentTitle: 'We already have this form',
  disputeIntakeFormAlreadySentText:
    'Your first answers did reach us. To change them, call us at ${phone}.',
  disputeIntakeFormNoResultTitle: 'We have your answers',
  disputeIntakeFormNoResultText:
    'We can’t show you what happens next. Look at the transaction’s details, or call us at ${phone}.',

  disputeIntakeFormExitModalTitle: 'Leave this dispute?',
  disputeIntakeFormExitModalSubtitle: 'Your answers won’t be saved.',
  disputeIntakeFormExitModalConfirmButton: 'Leave',
  disputeIntakeFormExitModalCancelButton: 'Keep going',
});
