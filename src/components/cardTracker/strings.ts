/*
 * Adds the texts of the card tracker's banner, sheet and footer to the string table on import.
 */
import { addStrings } from '@/core/strings/stringTable';

// The placeholders stand in plain quotes, so that they stay in the text until templateTs1 fills
// them in. Their names have to match what the footer passes, mobileOS and lastFour; in backticks
// they would be evaluated here, on load.
addStrings({
  debitCardTrackerBannerCreating: 'We’re making your new card',
  debitCardTrackerBannerShipped: 'Your new card is in the mail',
  debitCardTrackerBannerArriving: 'Your new card should have arrived',
  debitCardTrackerBannerLinkText: 'Details',

  debitCardTrackerStatusHeader: 'Your new card',
  debitCardTrackerCreatingTitle: 'We’re making it',
  debitCardTrackerCreatingText: 'It arrives 7 to 10 business days after you ordered it.',
  debitCardTrackerShippedTitle: 'It’s in the mail',
  debitCardTrackerShippedText: 'Look for a plain white envelope in the next few days.',
  debitCardTrackerArrivedTitle: 'Check your mailbox',
  debitCardTrackerArrivedText: 'Activate your card as soon as you get it.',
  debitCardTrackerStepOrdered: 'Ordered',
  debitCardTrackerStepShipped: 'Mailed',
  debitCardTrackerStepArrived: 'Arrived',

  debitCardTrackerAddWalletInfo: 'You can pay with ${mobileOS} Pay before your card arrives.',
  debitCardTrackerActivateCardButton: 'Activate card',
  debitCardTrackerCardIssueButton: 'It’s lost or damaged',
  debitCardTrackerViewCardButton: 'Show number of card ending in ${lastFour}',
});
