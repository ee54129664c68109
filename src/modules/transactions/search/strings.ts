/*
 * Registers the texts of the pocket search when imported, which is why its users import it for
 * that effect alone.
 */
import { addStrings } from '@/core/strings/stringTable';

// The quotes are plain, so the placeholders stay in the text until templateTs1 fills them by name.
// The amounts bring their own dollar sign.
addStrings({
  transactionShoppingLabel: 'Shopping',
  transactionFoodLabel: 'Food',
  transactionTransportationLabel: 'Transportation',
  transactionEntertainmentLabel: 'Entertainment',
  transactionServicesLabel: 'Services',
  transactionBillsLabel: 'Bills',
  transactionHealthLabel: 'Health',
  transactionTravelLabel: 'Travel',
  transactionPaycheckLabel: 'Paycheck',

  customAmountFrom: '${lowest} or more',
  customAmountTo: 'Up to ${highest}',

  customDateRangeDisclaimer: 'Looking for something older? Find it in ',
  customDateRangeDisclaimerTooltip: 'your statements',

  transactionSearchTooLarge: 'That’s too much to search at once',
  transactionSearchTooLargeText: 'Pick a shorter date range or a name, and search again.',
});
