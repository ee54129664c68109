/*
 * Pins the wording that customers read around a transfer: how accounts are described, what stands
 * below each kind of transfer, and what is said once money has moved or was refused. Each test
 * hands plain data to a text helper and compares the whole string, so a change of copy or of money
 * format shows up here. The accounts and rule errors at the top are shared and only read; a test
 * that needs another state builds its own. Just the last test depends on the date, and freezes the
 * clock for it.
 */
import { cardAccount, linkedAccount, pocketAccount } from '@/domain/banking/accountsForTests';
import {
  FinancialDeviceDebitCardTransferAccount,
  type TransferAccount,
} from '../accounts/TransferAccount';
import { TransferRuleError } from '../rules/runRules';
import { getAccountDescription, getAccountDisplayName } from './accountTexts';
import { getRecurringTransferSecondaryDesc } from './frequencyTexts';
import { getTransferSelectorTertiaryLabel } from './getTransferSelectorTertiaryLabel';
import { getDebitAccountFlyoutDescription, getInvalidDebitCardReason } from './pickerRowTexts';
import { getTransferCompleteSuccessMessage, getTransferRulesTextError } from './resultTexts';

const pocket = pocketAccount();
/**
 * The account holds a balance of 0, yet the table below expects "Ending in 6612" when no external
 * balance is passed. For a linked bank the figure must come from `externalAccountBalance`; a
 * stored zero must not appear as "$0.00 available".
 */
const bank = linkedAccount({ available_balance: 0 });
const card = cardAccount();
/**
 * Unlike `card`, this one is built without any digits, so there is nothing to put after "Ending
 * in" and its description is empty.
 */
const loanCard = new FinancialDeviceDebitCardTransferAccount({
  type: 'VOSTREL',
  device_type: 'CARD',
  status: 'ACTIVE',
});

// The third column is the balance passed beside the account, undefined where none is known. The
// Borrowing row has a balance of -40 and 60 available and must read "-$40.00", which shows that
// the ledger wins over the available amount for that type.
test.each<[string, TransferAccount, number | undefined, string]>([
  ['an empty pocket', pocketAccount({ available_balance: 0 }), undefined, '$0.00 available'],
  [
    'a used credit line, by its ledger',
    pocketAccount({ type: 'Borrowing', balance: -40, available_balance: 60 }),
    undefined,
    '-$40.00 available',
  ],
  ['a bank that told nothing', bank, undefined, 'Ending in 6612'],
  ['a bank that told its balance', bank, 12.5, '$12.50 available'],
  ['a card', card, undefined, 'Ending in 4417'],
  ['a card without digits, which holds no money', loanCard, undefined, ''],
])('%s is described', (_, baseAccount, externalAccountBalance, text) => {
  expect(getAccountDescription({ baseAccount, externalAccountBalance })).toBe(text);
});

// The base account may also be a plain object with a name and an address. It has neither balance
// nor digits, so city and state take the place of the description.
test('someone who is paid is named and placed', () => {
  const baseAccount = { name: 'City Power', address: { city: 'Austin', state: 'TX' } };
  expect(getAccountDisplayName(baseAccount)).toBe('City Power');
  expect(getAccountDescription({ baseAccount })).toBe('Austin, TX');
});

test('a card says first what can’t be helped', () => {
  // Expired and UPDATING at once, so that the calls below show which condition is put into words.
  // With the three flags set the text says Restricted; without them it says Pending. The expiry is
  // told by `getInvalidDebitCardReason` alone.
  const checked = cardAccount({ expiry_month: 1, expiry_year: 2020, network: 'AMEX' }, 'UPDATING');
  expect(getDebitAccountFlyoutDescription(checked, true, true, true)).toBe(
    'Ending in 4417 - Restricted',
  );
  expect(getDebitAccountFlyoutDescription(checked, false, false, false)).toBe(
    'Ending in 4417 - Pending',
  );
  expect(getInvalidDebitCardReason(checked)).toBe('This card has expired');
  expect(getInvalidDebitCardReason(card)).toBeUndefined();
});

/**
 * The two figures are the limit and what is left of it, in that order: 2500 and 40 become "$40.00
 * left of your $2,500.00 monthly limit".
 */
const limit = new TransferRuleError('', true, 'DEBIT_OCT_LIMIT_EXCEEDED', 2500, 40);
const poor = new TransferRuleError('', true, 'INSUFFICIENT_BALANCE');
/**
 * `as const` keeps the transfer type a literal; widened to string, it would no longer fit the
 * helper's parameter once spread into the rows.
 */
const PUSH = { transferType: 'pocket-to-debit-card', debitOCTFeeValue: '$1.50' } as const;

// The rows fix which text wins. Recurrence silences everything, even with a fee and a restriction
// present; an error replaces the fee; a debit outage replaces it too, while a bank outage leaves a
// push to a card untouched. The balance error mentions the fee only where there is one.
test.each([
  ['a recurring one', { ...PUSH, isRecurrent: true, restricted: true }, undefined],
  [
    'a push above the limit',
    { ...PUSH, error: limit },
    '$40.00 left of your $2,500.00 monthly limit',
  ],
  [
    'a push above the balance',
    { ...PUSH, error: poor },
    'Not enough money for the amount and the $1.50 fee',
  ],
  ['a push', PUSH, '$1.50 fee'],
  ['a push during an outage', { ...PUSH, isDebitUnavailable: true }, 'Not available right now'],
  ['a push while banks are down', { ...PUSH, isAchUnavailable: true }, '$1.50 fee'],
  [
    'a bank transfer above the balance',
    { transferType: 'pocket-to-external' as const, error: poor },
    'Not enough money in this account',
  ],
])('below %s stands what matters', (_, row, text) => {
  expect(getTransferSelectorTertiaryLabel(row)).toBe(text);
});

test.each<[string, TransferAccount, TransferAccount, string]>([
  ['between pockets', pocket, pocketAccount({ name: 'Trip' }), '$25.00 moved to Trip.'],
  ['to a bank', pocket, bank, '$25.00 is on its way. Banks need a few business days.'],
  ['to a card', pocket, card, '$25.00 sent to Fairway debit 4417.'],
  ['from a card', card, pocket, '$25.00 added to Checking.'],
])('money moved %s', (_, fromAccount, toAccount, text) => {
  const transfer = { amount: 25, fromAccount, toAccount };
  expect(getTransferCompleteSuccessMessage(transfer)).toBe(text);
  // Nothing has moved yet.
  expect(getTransferCompleteSuccessMessage({ ...transfer, transferFrequency: 'WEEKLY' })).toBe(
    'Your recurring transfer is set up.',
  );
});

// The second argument is the rule's own message. It is passed through for a limit that is reached,
// is undefined when the rule gave none, and is dropped for an account type error, so that internal
// wording isn't shown.
test('rules that know their limit word the refusal themselves', () => {
  expect(getTransferRulesTextError('DEBIT_OCT_LIMIT_REACHED', 'Only $40.00')).toBe('Only $40.00');
  expect(getTransferRulesTextError('DEBIT_OCT_LIMIT_REACHED')).toBeUndefined();
  expect(getTransferRulesTextError('INVALID_TRANSFER_ACCOUNT_TYPE', 'internal')).toBeUndefined();
});

test('a recurring transfer tells its start only while that is to come', () => {
  // Months count from 0, so this is March 10. Day 12 is still to come and is named, day 9 is past
  // and is left out.
  jest.useFakeTimers({ now: new Date(2026, 2, 10) });
  const describe = (day: number, isNewExperienceEnabled = true) =>
    getRecurringTransferSecondaryDesc({
      transferFrequency: 'WEEKLY',
      startingDate: new Date(2026, 2, day),
      isNewExperienceEnabled,
    });
  expect(describe(12)).toBe('Every week, starting March 12, 2026');
  // The second call has a start to come but the new experience switched off, which leaves the date
  // out as well.
  expect([describe(9), describe(12, false)]).toEqual(['Every week', 'Every week']);
});
