import { pocketAccount } from '@/domain/banking/accountsForTests';
import { runVantuToVantuSendCashTransferRules } from './vantuToVantuRules';

const transfer = {
  transferAccount: pocketAccount({ available_balance: 200 }),
  transferAmount: 40,
  senderUsername: 'ana',
  recipientUsername: 'joanna',
  transactionVelocityLimit: { amount: 5, remaining: 2 },
  transferAmountLimit: { amount: 500, remaining: 250 },
};
const DAILY = 'You can send money 5 times a day. Please try again tomorrow.';

test.each([
  ['to someone else', {}, true],
  [
    'to a phone number',
    { recipientUsername: undefined, recipientPhoneNumber: '+12025550143' },
    true,
  ],
  ['to a name in other letters', { recipientUsername: 'Ana' }, true],
  ['to the sender', { recipientUsername: ' ana ' }, false],
  ['to nobody', { recipientUsername: undefined }, false],
  ['while the limits aren’t known', { transactionVelocityLimit: undefined }, false],
  [
    'after the last one of the day',
    { transactionVelocityLimit: { amount: 5, remaining: 0 } },
    DAILY,
  ],
  ['after one too many', { transactionVelocityLimit: { amount: 5, remaining: -1 } }, DAILY],
  ['above the limit', { transferAmount: 250.01 }, 'You have $250.00 left of your sending limit.'],
  [
    'above the balance',
    { transferAmount: 200.01 },
    'That’s more than this account holds. Try a smaller amount.',
  ],
])('sending money %s', (_, change, expected) => {
  const result = runVantuToVantuSendCashTransferRules({ ...transfer, ...change });
  expect(result.allow || (result.display && result.reason)).toBe(expected);
});
