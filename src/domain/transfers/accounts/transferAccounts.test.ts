import { cardAccount, linkedAccount, pocketAccount } from '@/domain/banking/accountsForTests';
import { isLinkedAccount } from './accountKinds';
import { filterUnsupportedDebitCard, isDebitCardUnsupported } from './debitCardRules';
import { filterTransferLinkedAccountsByDirection } from './linkedAccountRules';
import { getPosLoanFinancialDeviceId } from './posLoanFinancialDevice';
import { FinancialDeviceBankTransferAccount, type TransferAccount } from './TransferAccount';
import {
  getDebitOCTFeeAmount,
  getDebitOCTtransferFee,
  requiresBalanceCheck,
} from './transferTerms';
import {
  getPocketTransferTypeFromAccount,
  getTransferType,
  getTransferTypeAndThrowError,
} from './transferTypes';

const pocket = pocketAccount();
const bank = linkedAccount();
const card = cardAccount();
const loanBank = new FinancialDeviceBankTransferAccount({
  type: 'VOSTREL',
  device_type: 'BANK_ACCOUNT',
  status: 'ACTIVE',
  funding_source_id: 'f1',
});

test.each<[string, TransferAccount | undefined, TransferAccount | undefined, string | undefined]>([
  ['pocket to pocket', pocket, pocketAccount({ pocket_id: 'goal' }), 'pocket-to-pocket'],
  ['pocket to bank', pocket, bank, 'pocket-to-external'],
  ['bank to pocket', bank, pocket, 'external-to-pocket'],
  ['card to pocket', card, pocket, 'debit-card-to-pocket'],
  ['pocket to card', pocket, card, 'pocket-to-debit-card'],
  ['bank to bank', bank, linkedAccount({ linked_account_id: 'other' }), undefined],
  ['card to bank', card, bank, undefined],
  ['bank to card', bank, card, undefined],
  ['an account for loans to a pocket', loanBank, pocket, undefined],
  ['nothing to a pocket', undefined, pocket, undefined],
])('money from %s', (_, fromAccount, toAccount, type) => {
  expect(getTransferType({ fromAccount, toAccount })).toBe(type);
  const strictly = () => getTransferTypeAndThrowError({ fromAccount, toAccount });
  if (type) expect(strictly()).toBe(type);
  else expect(strictly).toThrow('No money can be moved');
});

test('a device wallet takes money from the card that stands as its target', () => {
  const transfer = { fromAccount: pocket, toAccount: card, mobilePayPaymentData: {} };
  expect(getTransferType(transfer)).toBe('debit-card-to-pocket');
});

test('an account that only pays loans moves money like a bank, yet is none of the linked ones', () => {
  expect(getPocketTransferTypeFromAccount(loanBank)).toBe('external-to-pocket');
  expect(isLinkedAccount(loanBank)).toBe(false);
  expect(getPosLoanFinancialDeviceId({ ...loanBank.account, financial_device_id: '' })).toBe('');
});

test('banks are offered only in the directions they allow', () => {
  const pushOnly = linkedAccount({ permissions: ['ODFI_PUSH'] });
  expect(filterTransferLinkedAccountsByDirection([pocket, pushOnly], 'to')).toEqual([pushOnly]);
  expect(filterTransferLinkedAccountsByDirection([pocket, pushOnly], 'from')).toEqual([]);
});

test.each([
  [{ issuer: 'Cresswell Community Bank', network: 'Visa' }, true],
  [{ issuer: 'Cresswell Community Bank', network: undefined }, false],
  [{ issuer: undefined, network: 'AMEX' }, false],
  [{ network: 'AMEX' }, true],
  [{ network: 'mastercard' }, false],
])('a card of %j is unsupported: %s', (info, isUnsupported) => {
  expect(isDebitCardUnsupported(cardAccount(info))).toBe(isUnsupported);
});

describe('on the last day of a month', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 31, 20) }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['expires today', cardAccount({ expiry_month: 12, expiry_year: 2026 }), true],
    ['expired last month', cardAccount({ expiry_month: 11, expiry_year: 2026 }), false],
    ['expires next month', cardAccount({ expiry_month: 1, expiry_year: 27 }), true],
    ['is being checked', cardAccount({}, 'UPDATING'), false],
  ])('a card that %s can pay: %s', (_, account, canPay) => {
    expect(filterUnsupportedDebitCard({ account })).toBe(canPay);
  });

  test.each([
    ['once', pocket, false, new Date(2027, 0, 5), true],
    ['from tonight on', pocket, true, new Date(2026, 11, 31, 23), true],
    ['from tomorrow on', pocket, true, new Date(2027, 0, 1), false],
    ['once from a card', card, false, undefined, false],
  ])(
    'a transfer made %s needs the balance: %s',
    (_, fromAccount, isRecurring, startDate, needs) => {
      expect(requiresBalanceCheck({ fromAccount, isRecurring, startDate })).toBe(needs);
    },
  );
});

test.each([
  [100, 1.5, 0.25, 1.5, '$1.50'],
  [10, 1.5, 0.25, 0.25, '$0.25'],
  [67, 1.5, 0.25, 1.01, '$1.01'],
  [100_000, 1.5, 0.25, 1500, '$1,500.00'],
  [100, undefined, 0.25, undefined, undefined],
])('a push of %d at %s %% and at least %d costs %s', (amount, percentage, least, fee, text) => {
  expect(getDebitOCTFeeAmount(amount, percentage, least)).toBe(fee);
  expect(getDebitOCTtransferFee(amount, percentage, least)).toBe(text);
});
