import type { GlobalTransferDepositField } from '@/domain/globalTransfer/endpoints';
import {
  getDefaultValues,
  nameAccount,
  spellForBank,
  splitValues,
  toFormFields,
  toPostalCode,
} from './depositForm';

const text = { data_type: 'string' };
const kinds = [
  { value: 'S', description: 'Savings' },
  { value: 'C', description: 'Checking' },
];

test.each<[Omit<GlobalTransferDepositField, 'key'> & { key?: string }, string, string]>([
  [{ ...text, field_label: 'Account' }, 'text', 'needs a value'],
  [{ ...text, field_label: 'Phone Country Code' }, 'phone country code', 'needs a value'],
  [{ ...text, field_label: 'Their phone' }, 'phone', 'needs a value'],
  [{ ...text, key: 'receiver.mobilePhone.countryDialCode' }, 'phone country code', 'needs a value'],
  [{ data_type: null, regex: '^x$' }, 'text', 'needs a value'],
  [{ data_type: null }, 'text', 'is free'],
  [{ data_type: 'date', field_min: 3 }, 'text', 'is free'],
  [{ data_type: null, enumeration_item: kinds, field_label: 'Phone' }, 'choice', 'needs a value'],
])('a field described as %j is a %s that %s', (description, kind, rule) => {
  const [field] = toFormFields([{ key: 'targetAccount.x', ...description }]);
  expect(field?.kind).toBe(kind);
  expect(field?.findFault('') ? 'needs a value' : 'is free').toBe(rule);
});

test.each([
  ['targetAccount.accountNumber', 'Account number'],
  ['receiver.mobilePhone.countryDialCode', 'Mobile phone country dial code'],
])('the field %s is called "%s" where the provider gives it no name', (key, label) => {
  expect(toFormFields([{ ...text, key }])[0]?.label).toBe(label);
});

test.each([
  ['123', { field_min: '4' }, 'Enter at least 4 characters'],
  ['12345', { field_max: 4 }, 'Enter at most 4 characters'],
  ['12a', { regex: '^[0-9]+$' }, 'That doesn’t look right. Check it again.'],
  ['123', { field_min: 0, field_max: 0, regex: '' }, undefined],
  // Nothing gets past a rule that can't be read, and the form stays up.
  ['123', { regex: '([0-9]' }, 'We can’t check this right now. Please try again later.'],
])('%j by the rules %j', (value, rules, fault) => {
  const [field] = toFormFields([{ key: 'targetAccount.x', ...text, ...rules }]);
  expect(field?.findFault(value)).toBe(fault);
});

test.each([
  ['targetAccount.clabe', '^\\d{18}$', ' 0121 8000 1234\u20115678 90', '012180001234567890'],
  ['targetAccount.iban', '^[A-Z]{2}[A-Z\\d]+$', 'de89 3704 0044', 'DE8937040044'],
  ['targetAccount.number', '^[\\d ]+$', '0121 8000', '0121 8000'],
  ['receiver.mobilePhone.number', '^\\d{10}$', '(55) 1234-5678', '5512345678'],
  // The country's code is asked for on its own.
  ['receiver.mobilePhone.number', '^\\d+$', '+52 55 1234', '+52 55 1234'],
  ['receiver.postalCode', '^[A-Z]\\d[A-Z] \\d[A-Z]\\d$', 'k1a 0b1', 'K1A 0B1'],
  ['receiver.address', '^\\w+$', '12 Main', '12 Main'],
])('%s by the rule %s: "%s" is taken as "%s"', (key, regex, typed, taken) => {
  const [field] = toFormFields([{ key, ...text, regex }]);
  expect(field && spellForBank(field, typed)).toBe(taken);
});

test('what was typed is taken apart for the bank and the receiver', () => {
  const fields = toFormFields([
    { key: 'targetAccount.number', ...text },
    { key: 'targetAccount.kind', ...text, enumeration_item: kinds },
    {
      key: 'targetAccount.bankName',
      ...text,
      enumeration_item: [{ value: 'B1', description: 'Azul' }],
    },
    { key: 'receiver.mobilePhone.number', ...text },
    { key: 'receiver.address', ...text },
    { key: 'receiver.postalCode', ...text },
  ]);
  const known = getDefaultValues(fields);
  expect(known).toMatchObject({ targetAccount_kind: '', targetAccount_bankName: 'B1' });
  const typed = {
    targetAccount_number: ' 12 34',
    targetAccount_kind: 'S',
    receiver_mobilePhone_number: ' 5551234 ',
    receiver_address: ' Calle 1 ',
    receiver_postalCode: '01234',
  };
  const parts = splitValues(fields, { ...known, ...typed }, ['52']);
  expect(parts).toEqual({
    target_account: [
      { key: 'number', value: ' 12 34' },
      { key: 'kind', value: 'S', description: 'Savings' },
      { key: 'bankName', value: 'B1', description: 'Azul' },
    ],
    phone_number: { number: '5551234', country_dial_code: '52' },
    address: { line1: 'Calle 1', postal_code: '01234' },
  });
});

const bankName = { key: 'bankName', value: 'B1', description: 'Azul' };
const transit = { key: 'transitNumber', value: '00412' };

test.each<[Parameters<typeof nameAccount>[0], string]>([
  [{ target_account: [{ key: 'clabe', value: ' 12 34' }, bankName] }, 'Azul, ending in 1234'],
  [
    { target_account: [transit, { key: 'accountNumber', value: '7654321' }, bankName] },
    'Azul, ending in 4321',
  ],
  [{ target_account: [transit, { key: 'documentNumber', value: '123456' }, bankName] }, 'Azul'],
  [{ address: { line1: 'Calle 1', city: 'Santiago' } }, 'Calle 1, Santiago'],
  [
    { address: { city: 'Puebla' }, phone_number: { number: '5551234', country_dial_code: '52' } },
    'Puebla, +52 5551234',
  ],
])('of %j the customer reads "%s"', (parts, name) => {
  expect(nameAccount(parts)).toBe(name);
});

test('an unknown part of the receiver is named, and what was typed for it isn’t', () => {
  const fields = toFormFields([{ key: 'receiver.address.postalCode', ...text }]);
  const split = () => splitValues(fields, { receiver_address_postalCode: '560001' });
  expect(split).toThrow('unknown receiver key: address_postalcode');
  expect(split).not.toThrow('560001');
});

test.each([
  ['72764', 72764],
  ['01234', '01234'],
  ['K1A 0B1', 'K1A 0B1'],
  ['1e5', '1e5'],
])('the postal code %s is sent whole', (typed, expected) => {
  expect(toPostalCode(typed)).toBe(expected);
});
