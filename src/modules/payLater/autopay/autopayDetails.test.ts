import type { LoanAutopayDetails, PayLaterPaymentMethod } from '@/domain/payLater/endpoints';
import { getPayLaterPaymentMethodId } from '@/domain/payLater/paymentMethods';
import { findSavedPayer, getAutopayPayer, toAutopayMethod } from './autopayDetails';

const LENDERS_CARD: PayLaterPaymentMethod = {
  type: 'VOSTREL',
  funding_source_id: 'source',
  device_type: 'CARD',
  last_4: '4471',
  display_name: 'Visa Debit',
};
const OWN_ACCOUNT: PayLaterPaymentMethod = {
  type: 'TAMLO',
  financial_device_id: 'device',
  partner_device_id: 'partner',
  device_type: 'BANK_ACCOUNT',
  account_number_last_4: '6789',
  institution_name: 'Harbor Bank',
};

test.each<[LoanAutopayDetails, string]>([
  [{ display_name: 'x', card: { last_digits: '1', brand: 'MASTERCARD' } }, 'Mastercard'],
  [{ display_name: 'x', bank_account: { last_digits: '1', bank_name: 'Harbor' } }, 'Harbor'],
  [{ display_name: 'First Harbor Bank 6789' }, 'First Harbor Bank'],
  [{ display_name: 'Harbor' }, 'Harbor'],
  [{ display_name: 'Harbor ' }, 'Harbor '],
  [{ display_name: ' Harbor' }, ' Harbor'],
])('autopay by %j is by "%s"', (details, name) => {
  expect(getAutopayPayer(details)?.name).toBe(name);
});

test('shows the payer that was just chosen in the place of the loan’s', () => {
  const details = { display_name: 'x', card: { last_digits: '1', brand: 'VISA' } } as const;
  const payer = { name: 'Harbor Bank', last4: '6789', isBank: true };
  expect(getAutopayPayer(details, OWN_ACCOUNT)).toEqual(payer);
  expect(getAutopayPayer()).toBeUndefined();
});

test.each([
  [{ ...LENDERS_CARD, display_name: undefined }, 'Debit card'],
  [{ ...OWN_ACCOUNT, institution_name: undefined }, 'Bank account'],
])('a method without a name is called what it is: %j', (method, name) => {
  expect(getAutopayPayer(undefined, method)?.name).toBe(name);
});

test('finds the payer that a loan had before by its kind and last digits', () => {
  const sources = [LENDERS_CARD, OWN_ACCOUNT];
  const bank_account = { last_digits: '6789', bank_name: 'Harbor Bank' };
  expect(findSavedPayer(sources, { display_name: 'x', bank_account })).toBe(OWN_ACCOUNT);
  const card = { last_digits: '6789', brand: 'VISA' } as const;
  expect(findSavedPayer(sources, { display_name: 'x', card })).toBeUndefined();
  expect(findSavedPayer(sources, { display_name: 'x' })).toBeUndefined();
});

test('names a payer by the ids of whoever holds it', () => {
  expect(toAutopayMethod(LENDERS_CARD)).toEqual({
    type: 'VOSTREL',
    financial_device_id: 'source',
    funding_source_id: 'source',
  });
  expect(toAutopayMethod(OWN_ACCOUNT)).toEqual({
    type: 'TAMLO',
    financial_device_id: 'device',
    funding_source_id: 'partner',
  });
});

test('a method’s id is the first that it has a place for, also an empty one', () => {
  expect(getPayLaterPaymentMethodId({ funding_source_id: 'source' })).toBe('source');
  const withoutDevice = { financial_device_id: '', funding_source_id: 'source' };
  expect(getPayLaterPaymentMethodId(withoutDevice)).toBe('');
  expect(getPayLaterPaymentMethodId({})).toBe('');
});
