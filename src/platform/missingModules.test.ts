import { NativeModules } from 'react-native';
import { canCaptureCard } from './camera/captureCard';
import { canAddCreditCardToWallet } from './deviceWallet/addCreditCardToWallet';

test.each([
  ['scan a card', 'BlinkCardModule', canCaptureCard],
  ['add the credit card to the wallet', 'AddCreditCardToWalletModule', canAddCreditCardToWallet],
])('only a phone whose build can %s offers to', (_, name, isOffered) => {
  // What a phone says of a module that isn't there.
  NativeModules[name] = null;
  expect(isOffered()).toBe(false);
  NativeModules[name] = {};
  expect(isOffered()).toBe(true);
});
