/*
 * Adds the texts for a failed choice and a failed acceptance to the shared string table on import.
 */
import { addStrings } from '@/core/strings/stringTable';

// The posLoanAccept keys are put together in useAcceptPosLoanOffer, as posLoanAccept, then Unsent
// or OtherOffer, then Title or Text. A search for the whole key won't find that use.
addStrings({
  posLoanOfferFailedTitle: 'We couldn’t save your choice',
  posLoanOfferFailedText: 'Nothing was borrowed. Please try again in a moment.',

  posLoanAcceptUnsentTitle: 'We couldn’t reach the lender',
  posLoanAcceptUnsentText:
    'Nothing was borrowed. Check your connection, then accept the loan again.',
  posLoanAcceptOtherOfferTitle: 'You’ve chosen another offer',
  posLoanAcceptOtherOfferText:
    'It was in another tab. Nothing was borrowed yet: look at what this offer costs before you accept it.',
});
