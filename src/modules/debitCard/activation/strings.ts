/*
 * Registers the texts of card activation, and of the toast after a PIN change, as a side effect of
 * being imported. The modules that look them up import './strings' for that reason, and a key must
 * read the same here and in its templateTs1 call.
 */
import { addStrings } from '@/core/strings/stringTable';

// The mismatch texts are shown both when no request was sent and when the server refused one, so
// their wording has to hold for both.
addStrings({
  activateCardScreenTitle: 'Activate card',
  activateCardHeader: 'Let’s get your card working',
  activateCardSubheader: 'Enter what’s printed on the back of your new card.',
  activateCardLastFourDigitsLabel: 'Last four digits',
  activateCardLastFourDigitsAccessibilityLabel: 'Last four digits of your card number',
  activateCardLastFourDigitsError: 'Enter all four digits.',
  activateCardExpirationDateLabel: 'Expiration date (MM/YY)',
  activateCardExpirationDateAccessibilityLabel:
    'Expiration date, two digits each for month and year',
  activateCardExpirationDateError: 'Use the month and year on your card, like 04/29.',
  activateCardButton: 'Activate',
  activateCardLoading: 'Activating your card',

  cardPinChangedToast: 'Your PIN was changed',

  activateCardMismatchHeader: 'That doesn’t match your new card',
  activateCardMismatchSubheader:
    'Check the last four digits and the expiration date, then try again. Your card isn’t active yet.',
});
