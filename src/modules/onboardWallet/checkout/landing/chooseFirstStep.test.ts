/*
 * Checks which screen chooseFirstStep picks for a given token scope, set of enrollments and pair
 * of flags. The cases also pin down the order of its rules, since several inputs match more than
 * one of them.
 */
import type { Session } from '@/core/session/types';
import { chooseFirstStep } from './chooseFirstStep';

const on = { id: 'e1', display_status: 'ON' } as const;
const wallet = { vantu_wallet: on };

const choose = (
  scope: string,
  enrollments: Parameters<typeof chooseFirstStep>[0]['enrollments'] = {},
  { isCrewline = false, isKnown = false } = {},
) => {
  // Only the scope is filled in, so a rule that came to read more of the session would need a
  // fuller one here.
  const session = { token: { scope } } as Session;
  return chooseFirstStep({ session, enrollments, isCrewline, isKnown });
};

// The first case also has a passcode due, which shows that the closing account wins. The scope
// set_passcode appears with and without a wallet, because it matters only to those who have one.
test.each([
  [
    'an account that is being closed',
    choose('login_with_passcode', { vantu_spend_down: on }),
    'WalletSpendDownDenied',
  ],
  [
    'digits of the tax id are due',
    choose('verify_last_four_ssn', wallet),
    'WalletEcomOnboardingVerifySSN',
  ],
  [
    'the passcode is due',
    choose('login_with_passcode', wallet),
    'WalletEcomOnboardingEnterPasscode',
  ],
  [
    'a wallet without a passcode',
    choose('set_passcode', wallet),
    'WalletEcomOnboardingSetPasscode',
  ],
  [
    'a colleague who is known',
    choose('onboarding', {}, { isCrewline: true, isKnown: true }),
    'CrewlineStartUser',
  ],
  ['who is known', choose('vantu', {}, { isKnown: true }), 'WalletEcomOnboardingConfirmProfile'],
  ['someone new', choose('set_passcode'), 'WalletEcomOnboardingFirstLastName'],
])('%s', (_, step, expected) => expect(step).toBe(`${expected}Screen`));

// Kept out of the table above, which adds "Screen" to each expected name; one of these routes has
// no such ending.
test('nobody joins the wallet twice', () => {
  expect(choose('vantu', wallet, { isKnown: true })).toBe('WalletDetermineOnboardedUserState');
  expect(choose('vantu', wallet, { isCrewline: true })).toBe('CrewlineUserScreen');
});
