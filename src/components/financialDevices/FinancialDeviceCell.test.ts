/*
 * Checks which bank accounts hasCell lets into the list, by their kind and state.
 */
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import { hasCell } from './FinancialDeviceCell';

test.each([
  ['PLAID', 'ACTIVE', true],
  ['PLAID', 'MANUAL_REVIEW_PENDING', true],
  ['PLAID', 'DECLINED', false],
  // The whole list would fail with it.
  ['OF_A_NEW_KIND', 'ACTIVE', false],
])('an account %s that is %s can be picked: %s', (device_subtype, state, expected) => {
  // Holds just the fields that these cases turn on; the cast covers the rest.
  const device = { device_type: 'BANK_ACCOUNT', device_subtype, state };
  expect(hasCell(device as FinancialDevice)).toBe(expected);
});
