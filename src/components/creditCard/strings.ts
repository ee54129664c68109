/*
 * Registers credit card texts; placeholders such as ${current} stay plain text until lookup.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardActivated: 'Your credit card is active',

  tamloWalletPointsEarnedLabel: '+${amount} points',

  creditCardPayAboveCurrent: 'You owe ${current}. Enter that or less.',
  creditCardPayAboveMaximum: 'Enter up to ${maximum}.',
});
