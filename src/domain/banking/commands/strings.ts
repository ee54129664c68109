import { addStrings } from '@/core/strings/stringTable';

/** What commands change, in the middle of a sentence. */
addStrings({
  commandThingCard: 'your card',
  commandThingAutopay: 'your autopay',
  commandThingPayout: 'where your savings go',
  commandThingSavings: 'your savings',
  commandThingLoan: 'your loan',
  commandThingSettings: 'your settings',
  commandThingBillers: 'your billers',
  commandThingLinkedAccounts: 'your linked accounts',
  commandThingRecurringTransfers: 'your recurring transfers',
});
