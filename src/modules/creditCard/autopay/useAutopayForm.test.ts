import { renderHook } from '@testing-library/react-native';
import { useInitialFinancialDevice } from '@/domain/financialDevices/useFinancialDevices';
import { useAutopayForm } from './useAutopayForm';

jest.mock('@/domain/financialDevices/useFinancialDevices', () => ({
  useInitialFinancialDevice: jest.fn(),
}));
jest.mock('@/components/financialDevices/useSelectFinancialDeviceSheet', () => ({
  useSelectFinancialDeviceSheet: ({
    initialSelectedDevice,
  }: {
    initialSelectedDevice?: object;
  }) => ({
    selectedDevice: initialSelectedDevice,
  }),
}));

test.each([
  ['nothing is saved', undefined, ['checking'], 'checking', false],
  ['that one is saved', 'checking', ['checking'], 'checking', false],
  ['the saved one can’t pay any more', 'closed', ['checking'], undefined, true],
  ['no account is left', 'closed', [], undefined, true],
  ['the accounts can’t be read', 'checking', undefined, undefined, false],
])('when %s, the account shown is the one that pays', async (_, savedId, ids, shownId, isGone) => {
  const devices = ids?.map((financial_device_id) => ({ financial_device_id }));
  jest
    .mocked(useInitialFinancialDevice)
    .mockReturnValue({ device: devices?.[0], devices, isLoading: false } as never);
  const saved = savedId && ({ autopay_type: 'BALANCE', financial_device_id: savedId } as const);
  const { result } = await renderHook(() => useAutopayForm(saved || undefined));
  expect(result.current.picker.selectedDevice?.financial_device_id).toBe(shownId);
  expect(result.current.isComplete).toBe(shownId !== undefined);
  expect(result.current.isPayerGone).toBe(isGone);
});
