import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import { LinkedFinancialDevice } from './LinkedFinancialDevice';

test.each<[FinancialDevice['device_subtype'], string, string, string | undefined]>([
  ['PLAID', 'ACTIVE', 'Remove', 'remove'],
  ['PLAID', 'SAME_DAY_MICRO_DEPOSIT_PENDING', 'Verify', 'verify'],
  ['PLAID', 'MANUAL_REVIEW_PENDING', 'Learn more', 'verify'],
  ['PLAID', 'AUTOMATIC_MICRO_DEPOSIT_PENDING', 'Pending', undefined],
  ['PLAID', 'EXPIRED', '', undefined],
  ['MANUAL_EXTERNAL', 'MANUAL_REVIEW_PENDING', 'Remove', 'remove'],
])('a %s account that is %s says "%s" and offers: %s', async (subtype, state, word, operation) => {
  const onDevicePress = jest.fn();
  const device: FinancialDevice = {
    financial_device_id: '1',
    device_type: 'BANK_ACCOUNT',
    device_subtype: subtype,
    state,
    account_name: 'Everyday',
    account_number_last4: '6612',
  };
  await renderInKit(<LinkedFinancialDevice device={device} onDevicePress={onDevicePress} />);
  expect(screen.getByTestId('linked-financial-device-1-action')).toHaveTextContent(word);
  await fireEvent.press(screen.getByText('Everyday'));
  expect(onDevicePress.mock.lastCall?.[0].operation).toBe(operation);
  expect(screen.queryAllByText('Ending in 6612 - Expired')).toHaveLength(
    state === 'EXPIRED' ? 1 : 0,
  );
});
