import { cardAccount, linkedAccount, pocketAccount } from '@/domain/banking/accountsForTests';
import type { TransferAccount } from '../accounts/TransferAccount';
import { isRecurringTransferStateValid } from './accountChecks';
import {
  runAccountSelectionRules,
  runODFIPullRestrictedLinkedAccountSelectionRules,
} from './accountSelectionRules';
import { runRules, TransferRuleError } from './runRules';

const checking = pocketAccount();
const goal = pocketAccount({ pocket_id: 'goal', type: 'Saving', is_default: false });
const closed = pocketAccount({ pocket_id: 'closed', active_features: ['ach_out'] });
const noBank = pocketAccount({ pocket_id: 'no-bank', active_features: ['transfer_out'] });
const creditLine = pocketAccount({ pocket_id: 'credit', type: 'Borrowing' });
const loan = pocketAccount({ pocket_id: 'loan', type: 'PosLoan' });
const builder = pocketAccount({ pocket_id: 'builder', type: 'CreditBuilderV2' });
const autosave = pocketAccount({ pocket_id: 'auto', type: 'Autosave' });
const payAutosave = pocketAccount({ pocket_id: 'pay', type: 'PayAutosave' });
const partner = pocketAccount({ pocket_id: 'partner', type: 'OrrinSave' });
const bank = linkedAccount();
const otherBank = linkedAccount({ linked_account_id: 'other' });
const pushOnly = linkedAccount({ linked_account_id: 'push', permissions: ['ODFI_PUSH'] });
const pullOnly = linkedAccount({ linked_account_id: 'pull', permissions: ['ODFI_PULL'] });
const card = cardAccount();

const ALLOWED: [string, TransferAccount, TransferAccount][] = [
  ['checking to a goal', checking, goal],
  ['a goal to checking', goal, checking],
  ['checking to the credit line', checking, creditLine],
  ['checking to a loan', checking, loan],
  ['automatic savings to checking', autosave, checking],
  ['checking to a bank', checking, bank],
  ['a bank to checking', bank, checking],
  ['a bank to a loan', bank, loan],
  ['a card to a goal', card, goal],
  ['checking to a card', checking, card],
];
const REFUSED: [string, TransferAccount, TransferAccount][] = [
  ['checking to itself', checking, checking],
  ['a pocket that lets nothing out', closed, goal],
  ['checking to automatic savings', checking, autosave],
  ['checking to paycheck savings', checking, payAutosave],
  ['checking to the partner’s savings', checking, partner],
  ['the credit line to checking', creditLine, checking],
  ['a loan to checking', loan, checking],
  ['a credit builder account to checking', builder, checking],
  ['a pocket that sends nothing to banks', noBank, bank],
  ['checking to a bank that takes nothing', checking, pullOnly],
  ['the credit line to a bank', creditLine, bank],
  ['a bank that gives nothing', pushOnly, checking],
  ['a bank to automatic savings', bank, autosave],
  ['a bank to a bank', bank, otherBank],
  ['a bank to a card', bank, card],
  ['a card to automatic savings', card, autosave],
  ['a card to the credit line', card, creditLine],
  ['a card to a loan', card, loan],
  ['a card to a credit builder account', card, builder],
];

test.each(ALLOWED)('lists offer %s', (_, from, to) => {
  expect(runAccountSelectionRules(from, to)).toBe(true);
});
test.each(REFUSED)('lists never offer %s', (_, from, to) => {
  expect(runAccountSelectionRules(from, to)).toBe(false);
});

test('a bank that gives nothing can still be listed as such', () => {
  expect(runAccountSelectionRules(pushOnly, checking, false)).toBe(true);
  expect(runAccountSelectionRules(pushOnly, autosave, false)).toBe(false);
  const isRestricted = runODFIPullRestrictedLinkedAccountSelectionRules;
  expect([pushOnly, bank, card].map((account) => isRestricted(account, checking))).toEqual([
    true,
    false,
    false,
  ]);
  expect(isRestricted(pushOnly, bank)).toBe(false);
});

test('a refusal says what may be shown, and never takes an unforeseen error for a reason', () => {
  const fail = (error: unknown) =>
    runRules(() => {
      throw error;
    });
  expect(runRules(() => {})).toEqual({ allow: true });
  expect(fail(new TransferRuleError('Too much', true, 'LIMIT_REACHED'))).toEqual({
    allow: false,
    reason: 'Too much',
    display: true,
    errorType: 'LIMIT_REACHED',
  });
  expect(fail(new TypeError('x is undefined'))).toEqual({
    allow: false,
    reason: 'x is undefined',
    display: false,
  });
  expect(fail('?')).toEqual({ allow: false, reason: '', display: false });
});

test('a recurring transfer needs a rhythm', () => {
  const startDate = new Date();
  const check = (enabled: boolean) => () =>
    isRecurringTransferStateValid({ enabled, frequency: 'ONE_TIME', startDate });
  expect(check(false)()).toBe(true);
  expect(check(true)).toThrow('current option: ONE_TIME.');
});
