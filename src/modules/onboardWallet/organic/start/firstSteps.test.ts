import type { Session } from '@/core/session/types';
import { chooseOrganicStep } from './chooseOrganicStep';
import { firstMissingScreen } from './firstMissingScreen';

const session = (scope: string) => ({ token: { scope } }) as Session;
const WALLET = { vantu_wallet: { id: 'w', display_status: 'ON' } } as const;

test.each([
  ['set_passcode', {}, 'WalletOnboardingConfirmProfileScreen'],
  ['set_passcode', WALLET, 'WalletOnboardingSetPasscodeScreenV2'],
  ['login_with_passcode', WALLET, 'WalletOnboardingEnterPasscodeScreen'],
  ['verify_last_four_ssn', WALLET, 'WalletOnboardingEnterPasscodeScreen'],
  ['vantu', WALLET, 'app'],
])('a token for "%s" with %j goes on at %s', (scope, enrollments, step) => {
  expect(chooseOrganicStep(session(scope), enrollments)).toBe(step);
});

const names = { first_name: 'Nadia', last_name: 'Newman' };
const home_address = { address1: '', city: '', state: '', postal_code: '', country_code: 'USA' };

test.each([
  [undefined, 'WalletPromptFirstLastName'],
  [{ first_name: 'Nadia', last_name: null, email: null }, 'WalletPromptFirstLastName'],
  [names, 'WalletPromptEmail'],
  [{ ...names, email: 'n@example.com', home_address: null }, 'WalletPromptHomeAddressSearch'],
  [{ ...names, email: 'n@example.com', home_address }, 'WalletPromptHomeAddressSearch'],
  [
    { ...names, email: 'n@example.com', home_address: { ...home_address, address1: '1 Elm St' } },
    'WalletConfirmProfile',
  ],
])('whoever is known by %j begins at %s', (person, screen) => {
  expect(firstMissingScreen(person)).toBe(screen);
});
