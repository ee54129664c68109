/*
 * Registers the card tasks' texts on import, so modules that show them import this one for its
 * effect.
 */
import { addStrings } from '@/core/strings/stringTable';

// Single quotes keep ${OS} literal until templateTs1 is given a value for it.
addStrings({
  apple: 'Apple',
  google: 'Google',
  digital: 'phone’s',
  addToWalletTaskHeader: 'Add your card to ${OS} Pay',
  addToWalletTaskSubheader: 'Pay with your ${OS} wallet',
  switchYourPaymentsToVantu: 'Switch your payments to Tamlo',
  addVantuAsDefault: 'Use your card for subscriptions',
});
