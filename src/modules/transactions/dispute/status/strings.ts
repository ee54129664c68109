import { addStrings } from '@/core/strings/stringTable';

addStrings({
  disputeEntryTitle: 'Dispute a transaction',
  disputeEntrySubtitle: 'Don’t recognize this charge, or is it wrong?',

  disputeDetailsTitle: 'Your dispute',
  disputeDetailsFailed: 'We couldn’t load your dispute',
  disputeDetailsClaim: 'Claim ${claimId}',

  disputeStatusSubmitted: 'We have your dispute',
  disputeStatusSubmittedText: 'We’ll start looking into the charge of ${amount} shortly.',
  disputeStatusDocumentsNeeded: 'We’re waiting for your documents',
  disputeStatusDocumentsNeededText:
    'They help us get your ${amount} back. If you couldn’t send them, call us at ${phone}.',
  disputeStatusUnderReview: 'We’re looking into it',
  disputeStatusUnderReviewText: 'We’ve asked the merchant about the charge of ${amount}.',
  disputeStatusWon: 'Decided in your favor',
  disputeStatusWonText: 'The ${amount} is yours to keep.',
  disputeStatusLost: 'The charge stands',
  disputeStatusLostText:
    'We found no error in the charge of ${amount}. To learn why, call us at ${phone}.',

  disputeEventSubmitted: 'Dispute sent',
  disputeEventReviewStarted: 'Review started',
  disputeEventCreditIssued: 'Provisional credit added',
  disputeEventCreditReversed: 'Provisional credit taken back',
  disputeEventWon: 'Closed with a refund',
  disputeEventLost: 'Closed without a refund',
  disputeEventDecision: 'Decision',
  disputeEventDecisionDate: 'Expected by ${date}',

  transactionDetailsProvisionalCreditHeader: 'Provisional credit',
  transactionDetailsProvisionalCreditAmount: '${amount} to use while we look into it',
  transactionDetailsProvisionalCreditBody:
    'When a dispute takes a while, we put the disputed amount into your account so that you can use it in the meantime.\n\nIf we decide in your favor, you keep it. If we find that the charge was right, we take it back.',
});
